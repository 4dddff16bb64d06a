const entry = (key: string) => `keychain\\${key}`;

/** A page has no keychain. This stand-in holds the secrets of sandbox customers only. */
export const secureStore = {
  get: async (key: string) => localStorage.getItem(entry(key)),
  set: async (key: string, value: string) => localStorage.setItem(entry(key), value),
  remove: async (key: string) => localStorage.removeItem(entry(key)),
};
