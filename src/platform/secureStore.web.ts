import { withMemoryFallback } from './withMemoryFallback';

const entry = (key: string) => `keychain\\${key}`;

/** A page has no keychain. This stand-in isn't secure, and stores only the secrets of sandbox customers. */
export const secureStore = withMemoryFallback({
  get: key => localStorage.getItem(entry(key)),
  set: (key, value) => localStorage.setItem(entry(key), value),
  remove: key => localStorage.removeItem(entry(key)),
});
