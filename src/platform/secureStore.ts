import * as SecureStore from 'expo-secure-store';
import { withMemoryFallback } from './withMemoryFallback';

/** Secrets stay on this phone, and out of its backups. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** What has been read or written since the app started. Each call to the bank needs a token, and the keychain is slow. */
const known = new Map<string, string | null>();

/** The phone's secure storage (keychain). The app uses it through `cacheService`, for the keys that are secret. */
export const secureStore = withMemoryFallback({
  async get(key) {
    if (known.has(key)) return known.get(key);
    const text = await SecureStore.getItemAsync(key, options);
    // The value may have changed meanwhile.
    if (!known.has(key)) known.set(key, text);
    return known.get(key);
  },
  set(key, text) {
    known.set(key, text);
    return SecureStore.setItemAsync(key, text, options);
  },
  remove(key) {
    known.set(key, null);
    return SecureStore.deleteItemAsync(key, options);
  },
});
