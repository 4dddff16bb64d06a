// npm test: everything that CI runs.
import { readFileSync, rmSync } from 'node:fs';
import { build, ensureBrowser, ensurePackages, run } from './ensure.mjs';

function step(title, action) {
  const start = Date.now();
  console.log(`\n── ${title}`);
  action();
  console.log(`   ${((Date.now() - start) / 1000).toFixed(1)} s`);
}

rmSync('test-results', { recursive: true, force: true });
step('Packages', ensurePackages);
step('Browser', ensureBrowser);
step('Types', () => run('tsc', ['--noEmit']));
step('Lint', () => run('biome', ['check', '--error-on-warnings']));
step('Pictures', () => run('node', ['scripts/art.mjs', '--check']));
step('Unit tests', () => run('jest', []));
step('Browser build', () => build('web', 'dist'));
step('Journeys', () => run('playwright', ['test', '--project=browser']));
step('Phone bundles', () => run('node', ['scripts/phoneBundles.mjs']));
step('Simulated phones', () => run('node', ['scripts/phones.mjs']));
step('Native projects', () => run('node', ['scripts/prebuild.mjs']));

const retried = readFileSync('test-results/retried.txt', 'utf8');
if (retried) console.log(`\nPassed only on a retry, fix these next:\n${retried}`);
