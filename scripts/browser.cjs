const { spawnSync } = require('node:child_process');

const onPath = tool => spawnSync('which', [tool], { encoding: 'utf8' }).stdout?.trim();

/** The browser for the end-to-end tests: the computer's own Chromium, or else the one that Playwright installs. */
const browserPath = () =>
  process.env.CHROMIUM ||
  onPath('chromium') ||
  onPath('google-chrome') ||
  onPath('chromium-browser') ||
  require('@playwright/test').chromium.executablePath();

module.exports = { browserPath, onPath };
