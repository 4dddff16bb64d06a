import * as SecureStore from 'expo-secure-store';
import { withMemoryFallback } from './withMemoryFallback';

/** Secrets stay on this phone, and out of its backups. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The phone's secure storage (keychain). The app uses it through `cacheService`, for the keys that are secret. */
export const secureStore = withMemoryFallback({
  get: key => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: key => SecureStore.deleteItemAsync(key, options),
});
