// npm run release android (or ios): the build that customers get, on the phone or simulator at hand.
import { ensurePackages, run } from './ensure.mjs';

const BUILDS = {
  android: ['run:android', '--variant', 'release'],
  ios: ['run:ios', '--configuration', 'Release'],
};
const [platform] = process.argv.slice(2);
const { EXPO_PUBLIC_API_URL: bank = '', EXPO_PUBLIC_CIPHER_KEY, EXPO_PUBLIC_CIPHER_IV } = process.env;
const { ANDROID_KEYSTORE, ANDROID_KEYSTORE_PASSWORD, ANDROID_KEY_ALIAS } = process.env;

const lacking = [
  !(platform in BUILDS) && 'the platform: npm run release android, or ios',
  !bank.startsWith('https://') &&
    'EXPO_PUBLIC_API_URL, the address of the bank’s back-end, which begins with https://',
  // Without them Expo takes the sandbox's from .env.
  !(EXPO_PUBLIC_CIPHER_KEY && EXPO_PUBLIC_CIPHER_IV) &&
    'EXPO_PUBLIC_CIPHER_KEY and EXPO_PUBLIC_CIPHER_IV, the pair that the bank gave out',
  platform === 'android' &&
    !(ANDROID_KEYSTORE && ANDROID_KEYSTORE_PASSWORD && ANDROID_KEY_ALIAS) &&
    'ANDROID_KEYSTORE, the full path of the key store that releases are signed from, with ANDROID_KEYSTORE_PASSWORD and ANDROID_KEY_ALIAS',
].filter(Boolean);
if (lacking.length > 0) {
  console.error(`A release needs\n${lacking.map(one => `- ${one}`).join('\n')}`);
  process.exit(1);
}

ensurePackages();
run('expo', ['prebuild', '--platform', platform]);
run('expo', BUILDS[platform], { EXPO_PUBLIC_ENV: 'production' });
