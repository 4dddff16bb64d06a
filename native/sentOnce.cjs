const { copyFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const START = 'super.onCreate()';
const CALL = 'SentOnce.install()';

const addClass = config => {
  const { platformProjectRoot } = config.modRequest;
  const folder = join(platformProjectRoot, 'app/src/main/java', ...config.android.package.split('.'));
  copyFileSync(join(__dirname, 'SentOnce.java'), join(folder, 'SentOnce.java'));
  return config;
};

const callAtStart = config => {
  const { contents } = config.modResults;
  if (contents.includes(CALL)) return config;
  if (!contents.includes(START)) throw new Error(`The Android app has no place for ${CALL}`);
  config.modResults.contents = contents.replace(START, `${START}\n    ${CALL}`);
  return config;
};

/** Brings SentOnce into the Android app. */
module.exports = config => withMainApplication(withDangerousMod(config, ['android', addClass]), callAtStart);
