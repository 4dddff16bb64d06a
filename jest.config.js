const transformed =
  '(jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|lottie-react-native|d3-.*|internmap|standard-navigation|immer|react-redux|react-native-.*|hono|@noble/.*';

const preset = require('jest-expo/jest-preset');
const babel = preset.transform['\\.[jt]sx?$'];
// As in the app's build. What the React Compiler caches can make a screen show old data.
babel[1].caller.supportsReactCompiler = true;

// The customers' phones and the bank are in India, wherever this computer is.
process.env.TZ = 'Asia/Kolkata';

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver.js',
  // d3 is published as ES modules.
  transform: { ...preset.transform, '\\.mjs$': babel },
  reporters: ['default', './scripts/retriedUnits.cjs'],
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./src/testing/consoleErrors.ts'],
  // A test may count the calls of a mock, whatever ran before it.
  clearMocks: true,
  // In a clean checkout, the first test that renders a part of the app waits for its code to be compiled. On a busy
  // machine, this takes minutes.
  testTimeout: 120_000,
  // At the end, a worker has gigabytes of memory to free. Jest would kill it after half a second, and suspect a leak.
  workerGracefulExitTimeout: 10_000,
  // Replaces a worker that has grown. Eight of them would need 16 GB, and a new one costs hardly any time.
  workerIdleMemoryLimit: '600MB',
  testPathIgnorePatterns: [
    '/node_modules/',
    '/scripts/',
    '/e2e/',
    '/phones/',
    '/dist/',
    '/android/',
    '/ios/',
  ],
  transformIgnorePatterns: [`node_modules/(?!(${transformed}))`],
};
