const transformed =
  '(jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|lottie-react-native|d3-.*|internmap|standard-navigation|immer|react-redux|react-native-.*|hono|@noble/.*';

const preset = require('jest-expo/jest-preset');

// The customers' phones are in India, and so is the bank that answers them, wherever this computer is.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver.js',
  // d3 comes as modules.
  transform: { ...preset.transform, '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  reporters: ['default', './scripts/retriedUnits.cjs'],
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./src/testing/consoleErrors.ts'],
  // In a clean checkout the first test to draw a part of the app waits for its code to be compiled; and a busy machine is
  // slow, not wrong.
  testTimeout: 120_000,
  // At the end a worker has gigabytes to give back. Jest would stop it after half a second, and suspect a leak.
  workerGracefulExitTimeout: 10_000,
  testPathIgnorePatterns: ['/node_modules/', '/scripts/', '/e2e/', '/dist/', '/android/', '/ios/'],
  transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
};
