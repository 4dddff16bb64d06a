import * as SecureStore from 'expo-secure-store';
import { holdOn } from './holdOn';

/** Secrets stay on this phone, and out of its backups. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The phone's keychain. */
export const secureStore = holdOn({
  get: key => SecureStore.getItemAsync(key, options),
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: key => SecureStore.deleteItemAsync(key, options),
});
