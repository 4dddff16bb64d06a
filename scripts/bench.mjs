// npm run bench: measures how fast the app starts and opens a screen, compared with an empty app on the same stack.
// Both run alternately in the same browser, and only the ratio counts. The CPU isn't throttled: a browser can only
// throttle a page's main thread, which would favour moving work to other threads.
import { spawn } from 'node:child_process';
import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { walk } from './bench/walk.mjs';
import { build, ensureBrowser, ensurePackages, env, root, sandbox } from './ensure.mjs';

const ROUNDS = 30;

ensurePackages();
const scratch = mkdtempSync(join(tmpdir(), 'bench-'));
const running = [];
process.on('exit', () => {
  for (const child of running) child.kill('SIGKILL');
  rmSync(scratch, { recursive: true, force: true, maxRetries: 5 });
});
// Without this, Ctrl+C would leave the builds behind.
process.on('SIGINT', () => process.exit(1));

/** Runs a program until the benchmark ends, and returns the URL that it prints. */
function start(program, args, settings) {
  const child = spawn(program, args, { cwd: root, env: { ...env, ...settings } });
  running.push(child);
  return new Promise((resolve, reject) => {
    let text = '';
    const findUrl = part => {
      text += part;
      const found = /\/\/([\w.]+:\d+)/.exec(text);
      if (found) resolve(`http://${found[1]}`);
    };
    child.stdout.on('data', findUrl);
    child.stderr.on('data', findUrl);
    child.on('exit', () => reject(new Error(text)));
  });
}

/** Builds the empty app in a separate folder that uses the project's packages. */
function buildEmpty(out) {
  const project = join(scratch, 'project');
  for (const file of ['babel.config.js', 'metro.config.js', 'tsconfig.json']) {
    cpSync(join(root, file), join(project, file));
  }
  cpSync(join(root, 'scripts/bench/Empty.tsx'), join(project, 'index.tsx'));
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'));
  writeFileSync(join(project, 'package.json'), JSON.stringify({ name: 'empty', main: 'index.tsx' }));
  writeFileSync(
    join(project, 'app.json'),
    JSON.stringify({ expo: { name: 'empty', slug: 'empty', web: { bundler: 'metro', output: 'single' } } }),
  );
  build('web', out, { cwd: project });
}

/** Serves a build whose page navigates by itself. The sandbox bank serves it, since it also answers the app's calls. */
async function serve(dist, { startPath, ...steps }) {
  const page = join(dist, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace('<head>', `<head><script>(${walk})(${JSON.stringify(steps)})</script>`));
  // A browser caches new files only for seconds, and would compile their scripts again at each start. Phones never do.
  for (const file of readdirSync(dist, { recursive: true })) utimesSync(join(dist, file), 0, 0);
  const scripts = [...html.matchAll(/src="([^"]+\.js)"/g)].map(([, path]) => statSync(join(dist, path)).size);
  const url = await start('node', sandbox, { PORT: '0', DIST: dist });
  return { url: url + startPath, visits: [], size: scripts.reduce((sum, size) => sum + size, 0) };
}

const builds = { app: join(scratch, 'app'), empty: join(scratch, 'empty') };
build('web', builds.app, { extraEnv: { EXPO_PUBLIC_ENV: 'production' } });
buildEmpty(builds.empty);
const app = await serve(builds.app, {
  startPath: '/?phone=FULL',
  first: 'Enter mPIN',
  mpin: '1357',
  tab: 'More',
  press: 'MF Reports',
  second: 'Holding Statement',
});
const empty = await serve(builds.empty, {
  startPath: '/',
  first: 'First screen',
  press: 'First screen',
  second: 'Second screen',
});

const browser = await start(ensureBrowser(), [
  '--headless=new',
  '--incognito',
  '--no-first-run',
  '--no-sandbox',
  '--remote-debugging-port=0',
  `--user-data-dir=${join(scratch, 'browser')}`,
  '--window-size=420,900',
  'about:blank',
]);
const callBrowser = async (path, method) => (await fetch(`${browser}/json/${path}`, { method })).text();

/** Opens a page without attaching a tool, which would slow it down. The page reports its times in its title. */
async function visit({ url, visits }) {
  const { id } = JSON.parse(await callBrowser(`new?${encodeURIComponent(url)}`, 'PUT'));
  let title = '';
  while (!title.startsWith('times')) {
    await pause(100);
    title = JSON.parse(await callBrowser('list')).find(page => page.id === id).title;
  }
  visits.push(title.split(' ').slice(1).map(Number));
  await callBrowser(`close/${id}`);
}

for (let round = 0; round < ROUNDS; round += 1) {
  for (const build of round % 2 ? [app, empty] : [empty, app]) await visit(build);
}

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
/** The times of both builds in each round. */
const timesOf = step => app.visits.map((times, round) => [times[step], empty.visits[round][step]]);
const failures = [];

/**
 * Other work on the machine makes some visits take twice as long, but slows down both builds of a round alike. So the
 * ratio is that of a typical round, not of the figures beside it.
 */
function row(label, unit, rounds, limit) {
  const ratio = median(rounds.map(([own, other]) => own / other));
  const figures = [0, 1].map(build => `${median(rounds.map(round => round[build])).toFixed(0)} ${unit}`);
  console.log(
    label.padEnd(34) + figures.map(figure => figure.padStart(11)).join('') + ratio.toFixed(2).padStart(8),
  );
  if (ratio > limit) failures.push(`${label}: takes more than ${limit} times as long as in an empty app.`);
}

console.log(`\n${''.padEnd(34)}${'Plenvia'.padStart(11)}${'empty app'.padStart(11)}${'ratio'.padStart(8)}`);
row('start to the first screen', 'ms', timesOf(0), 1.2);
row('opening a screen', 'ms', timesOf(2), 1.1);
// The browser has to fetch the screen's code then, which a phone already has.
row('opening it for the first time', 'ms', timesOf(1));
row('scripts loaded at start', 'kB', [[app.size / 1000, empty.size / 1000]]);
if (failures.length > 0) console.error(`\n${failures.join('\n')}`);
process.exit(failures.length > 0 ? 1 : 0);
