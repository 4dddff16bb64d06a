// Expo signs Android releases with its template's key, which everybody has: anybody could use it to replace the app on
// a customer's phone. This signs them with the bank's own key. Without that key, no release is built.
const { withAppBuildGradle } = require('expo/config-plugins');

const OWN_KEY = `
        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            }
        }`;

const TEMPLATE_KEY = /(buildTypes \{.*\brelease \{.*?signingConfig signingConfigs\.)debug/s;

module.exports = config =>
  withAppBuildGradle(config, build => {
    const { contents } = build.modResults;
    // When the build is prepared again, this is already done.
    if (contents.includes(OWN_KEY)) return build;
    if (!TEMPLATE_KEY.test(contents))
      throw new Error('Expo’s template now signs releases differently: update releaseKey.cjs');
    build.modResults.contents = contents
      .replace(TEMPLATE_KEY, '$1release')
      .replace('signingConfigs {', `signingConfigs {${OWN_KEY}`);
    return build;
  });
