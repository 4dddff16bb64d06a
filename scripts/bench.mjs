// npm run bench: how fast the app starts and opens a screen, beside an empty app on the same stack.
// Both run in the same browser, at a processor slowed four times; the ratio is what counts.
import { spawn } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync, statSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureBrowser, ensurePackages, env, root, run } from './ensure.mjs';

const ROUNDS = 7;
const SLOWED = 4;
const MOST = 1.5;

ensurePackages();
const executablePath = ensureBrowser();
const { chromium } = await import('@playwright/test');

const median = numbers => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

/** Serves one build through the sandbox bank, which answers the app's calls too. */
async function serve(dist) {
  const bank = spawn('node', ['sandbox/start.ts'], { cwd: root, env: { ...env, PORT: '0', DIST: dist } });
  const url = await new Promise(resolve => {
    let text = '';
    bank.stdout.on('data', part => {
      text += part;
      const found = /http:\/\/localhost:\d+/.exec(text);
      if (found) resolve(found[0]);
    });
  });
  return { url, close: () => bank.kill() };
}

/** Builds the empty app in a folder of its own that borrows the project's packages. */
function buildEmpty(out) {
  const project = mkdtempSync(join(tmpdir(), 'empty-'));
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
  run('expo', ['export', '--platform', 'web', '--output-dir', out], {}, project);
  rmSync(project, { recursive: true, force: true });
}

/** Size of what the page loads at start. */
function startSize(dist, html) {
  const scripts = [...html.matchAll(/src="([^"]+\.js)"/g)].map(([, path]) => statSync(join(dist, path)).size);
  return scripts.reduce((sum, size) => sum + size, 0);
}

async function measure(browser, url, { query, first, open, second }) {
  const times = { start: [], open: [] };
  for (let round = 0; round < ROUNDS; round += 1) {
    const context = await browser.newContext({ viewport: { width: 420, height: 900 } });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
    const began = performance.now();
    await page.goto(url + query);
    await first(page);
    times.start.push(performance.now() - began);
    await open.ready?.(page);
    const pressed = performance.now();
    await open.press(page);
    await second(page);
    times.open.push(performance.now() - pressed);
    await context.close();
  }
  return { start: median(times.start), open: median(times.open) };
}

const appearing = text => page => page.getByText(text, { exact: true }).first().waitFor();

const scratch = mkdtempSync(join(tmpdir(), 'bench-'));
const builds = { app: join(scratch, 'app'), empty: join(scratch, 'empty') };
run('expo', ['export', '--platform', 'web', '--output-dir', builds.app]);
buildEmpty(builds.empty);

const browser = await chromium.launch({ executablePath });
const figures = {};
for (const [name, dist] of Object.entries(builds)) {
  const { url, close } = await serve(dist);
  const html = await (await fetch(url)).text();
  const walk =
    name === 'empty'
      ? {
          query: '/',
          first: appearing('First screen'),
          open: { press: page => page.getByText('First screen').click() },
          second: appearing('Second screen'),
        }
      : {
          query: '/?phone=FULL',
          first: appearing('Enter mPIN'),
          open: {
            ready: async page => {
              await page.getByLabel('mPIN', { exact: true }).fill('1357');
              await page.getByRole('tab', { name: 'More' }).waitFor();
              // A screen that has just come takes no tap for a moment.
              await page.waitForTimeout(1000);
            },
            press: page => page.getByRole('tab', { name: 'More' }).click(),
          },
          second: page => page.getByRole('tab', { name: 'More', selected: true }).waitFor(),
        };
  figures[name] = { ...(await measure(browser, url, walk)), size: startSize(dist, html) };
  close();
}
await browser.close();
rmSync(scratch, { recursive: true, force: true });

const row = (label, key, unit, scale = 1) => {
  const [app, empty] = [figures.app[key] / scale, figures.empty[key] / scale];
  console.log(
    `${label.padEnd(28)}${app.toFixed(0).padStart(8)} ${unit}${empty.toFixed(0).padStart(8)} ${unit}${(app / empty).toFixed(2).padStart(8)}`,
  );
  return app / empty;
};
console.log(`\n${''.padEnd(28)}${'Plenvia'.padStart(11)}${'empty app'.padStart(11)}${'ratio'.padStart(8)}`);
const ratio = row('start to the first screen', 'start', 'ms');
row('opening a screen', 'open', 'ms');
row('scripts loaded at start', 'size', 'kB', 1000);
if (ratio > MOST) {
  console.error(`\nStarting takes more than ${MOST} times what an empty app takes.`);
  process.exitCode = 1;
}
