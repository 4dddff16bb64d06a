import { holdOn } from './holdOn';
import { keyValueStore } from './keyValueStore';

/** The phone's persistent storage for what isn't secret. It has the same functions as `secureStore`. */
export const plainStore = holdOn({
  get: key => keyValueStore.getString(key),
  set: (key, value) => keyValueStore.set(key, value),
  remove: key => keyValueStore.remove(key),
});
