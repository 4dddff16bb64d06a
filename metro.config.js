const { getDefaultConfig } = require('expo/metro-config');

// With live bindings, a module's default imports run at once, even if they are inlined.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = '0';

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts. So start-up runs only the code that it needs.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// Indian scripts take up a third of the space if they aren't escaped.
config.transformer.minifierConfig.output = { ...config.transformer.minifierConfig.output, ascii_only: false };

module.exports = config;
