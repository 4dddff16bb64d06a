// Runs on any installed Node: installs the project's packages, and continues with the project's own Node.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { browserPath, onPath } from './browser.cjs';

export const root = fileURLToPath(new URL('..', import.meta.url));
const bin = join(root, 'node_modules', '.bin');

export const env = {
  ...process.env,
  PATH: bin + delimiter + process.env.PATH,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};

/**
 * Node's arguments for the sandbox bank. The flag silences a warning about the file that the bank shares with the app.
 */
export const sandbox = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'sandbox/start.ts'];

/** Runs one of the project's tools and ends the script when it fails. */
export function run(tool, args, extraEnv = {}, cwd = root) {
  const { error, status } = spawnSync(tool, args, { cwd, env: { ...env, ...extraEnv }, stdio: 'inherit' });
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}

/** Builds the app for a platform. What Expo says, such as a list of several hundred files, shows only if it fails. */
export function build(platform, folder, { args = [], extraEnv = {}, cwd = root } = {}) {
  const all = ['export', '--platform', platform, '--output-dir', folder, ...args];
  const { status, stdout, stderr } = spawnSync('expo', all, {
    cwd,
    env: { ...env, ...extraEnv },
    encoding: 'utf8',
  });
  if (status === 0) return;
  console.log(stdout, stderr);
  process.exit(status ?? 1);
}

/** Options of `build` for the phones' release. As in the native builds, its code isn't minified. */
export const phoneRelease = {
  args: ['--no-bytecode', '--no-minify'],
  extraEnv: { EXPO_PUBLIC_ENV: 'production' },
};

/** Installs the packages when they are missing or older than the lock file. */
export function ensurePackages() {
  const stamp = join(root, 'node_modules', '.installed');
  const lock = readFileSync(join(root, 'package-lock.json'), 'utf8');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  console.log('Installing the packages …');
  execFileSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], { cwd: root, stdio: 'inherit' });
  writeFileSync(stamp, lock);
}

/** Installs a browser for the end-to-end tests if there is none, and returns its path. */
export function ensureBrowser() {
  const isMissing = () => !process.env.CHROMIUM && !existsSync(browserPath());
  if (isMissing()) console.log('Installing Chromium. To use yours instead, set CHROMIUM to its path …');
  if (isMissing() && process.getuid() === 0 && onPath('apt-get')) {
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-core'], { stdio: 'inherit' });
  }
  if (isMissing()) run('playwright', ['install', '--no-shell', 'chromium']);
  return browserPath();
}
