// The release build for the simulated phones. They have no second thread for animations, so Reanimated runs as in Jest.
const { dirname, join } = require('node:path');
const resolveAsInJest = require('react-native-reanimated/jest/resolver');
const config = require('../metro.config');

const worklets = join(dirname(require.resolve('react-native-worklets/package.json')), 'src/mock.ts');

config.resolver.resolveRequest = (context, request, platform) => {
  if (request === 'react-native-worklets') return { type: 'sourceFile', filePath: worklets };
  return resolveAsInJest(request, {
    basedir: dirname(context.originModulePath),
    extensions: ['native', 'js'],
    defaultResolver: (_, { extensions }) =>
      context.resolveRequest(
        { ...context, preferNativePlatform: extensions.includes('native') },
        request,
        platform,
      ),
  });
};

module.exports = config;
