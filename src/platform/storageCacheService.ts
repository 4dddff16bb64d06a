import { keyValueStore } from './keyValueStore';

/** The value of a JSON text; null when it is none. */
export function parseJson<T>(text: string | null | undefined): T | null {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

/**
 * The same store as `cacheService`, without its promises: for what a start must know at once, and where nothing may come
 * between reading and writing. Nothing here fails towards the caller.
 */
export const storageCacheService = {
  get<T>(key: string): T | null {
    try {
      return parseJson<T>(keyValueStore.getString(key));
    } catch {
      return null;
    }
  },
  set(key: string, value: unknown) {
    try {
      keyValueStore.set(key, JSON.stringify(value));
    } catch {
      // A full phone: the value holds for this run.
    }
  },
};
