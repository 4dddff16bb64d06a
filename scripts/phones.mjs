// npm run phones: builds the app for both phones, and tests the builds on simulated ones.
import { build, ensurePackages, phoneRelease, run } from './ensure.mjs';

ensurePackages();
console.log('Building the app for both phones …');
for (const platform of ['android', 'ios'])
  build(platform, `dist/phones/simulated/${platform}`, {
    ...phoneRelease,
    extraEnv: {
      ...phoneRelease.extraEnv,
      EXPO_OVERRIDE_METRO_CONFIG: 'phones/metro.config.js',
      // Names the modules by their paths, by which the tests find them.
      EXPO_USE_METRO_REQUIRE: '1',
    },
  });
run('playwright', ['test', '--project=android', '--project=ios', ...process.argv.slice(2)]);
