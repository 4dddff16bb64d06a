const { getDefaultConfig } = require('expo/metro-config');

// With live bindings whatever a module imports by default runs at once, inlined or not.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts: start-up pays only for what it shows.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Indian scripts take a third of the room when they aren't escaped.
config.transformer.minifierConfig.output = { ...config.transformer.minifierConfig.output, ascii_only: false };

module.exports = config;
