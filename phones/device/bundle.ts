import { globSync, readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { cached } from './cached';
import type { OS } from './nativeApi';

const readCode = (os: OS) =>
  readFileSync(globSync(`dist/phones/simulated/${os}/_expo/static/js/${os}/*.js`)[0], 'utf8');

/** The app's release build, as `npm run phones` last made it. */
export const readBundle = cached((os: OS) => new Script(readCode(os), { filename: `${os}.js` }));

/** The source file of each line of the bundle. */
const readSources = cached((os: OS) => {
  const sources: string[] = [];
  let start = 0;
  for (const [index, line] of readCode(os).split('\n').entries()) {
    if (line.startsWith('__d(')) start = index;
    // The last line of a module has its path.
    const path = /^\},"([^"]+)",\[/.exec(line)?.[1];
    if (path) for (let i = start; i <= index; i++) sources[i] = path;
  }
  return sources;
});

const isCall = (line = '') => /^ +at /.test(line);
const isOfApp = (line: string) => !/node_modules\/|\/phones\/|\(node:|<anonymous>/.test(line);

/** Names the source files in the stacks of an error. Keeps their first lines, and then only the app's own. */
export const shortenStacks = (error: string) =>
  error
    .replace(/\b(android|ios)\.js:(\d+):\d+/g, (_, os, line) => readSources(os)[line - 1] ?? '<anonymous>')
    .split('\n')
    .filter((line, index, lines) => !isCall(line) || !isCall(lines[index - 1]) || isOfApp(line))
    .join('\n');
