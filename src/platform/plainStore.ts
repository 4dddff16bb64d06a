import { holdOn } from './holdOn';
import { keyValueStore } from './keyValueStore';

/** The phone's lasting store by the calls of its keychain, for what is no secret. */
export const plainStore = holdOn({
  get: key => keyValueStore.getString(key),
  set: (key, value) => keyValueStore.set(key, value),
  remove: key => keyValueStore.remove(key),
});
