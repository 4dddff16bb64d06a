type StoredText = string | null | undefined;

interface TextStore {
  get: (key: string) => StoredText | Promise<StoredText>;
  set: (key: string, text: string) => unknown;
  remove: (key: string) => unknown;
}

/**
 * Adds an in-memory fallback to a store. If the phone is full or its keychain is broken, a change still holds until the
 * app closes. Each change returns whether it will also survive a restart.
 */
export function withMemoryFallback(store: TextStore) {
  const fallback = new Map<string, string | null>();

  async function change(key: string, text: string | null, write: () => unknown) {
    fallback.delete(key);
    try {
      await write();
      return true;
    } catch {
      fallback.set(key, text);
      return false;
    }
  }

  return {
    get: async (key: string) => (fallback.has(key) ? fallback.get(key) : await store.get(key)) ?? null,
    set: (key: string, text: string) => change(key, text, () => store.set(key, text)),
    remove: (key: string) => change(key, null, () => store.remove(key)),
  };
}
