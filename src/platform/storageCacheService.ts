import { keyValueStore } from './keyValueStore';

/** Parses JSON. Null when the text isn't valid. */
export function parseJson<T>(text: string | null | undefined): T | null {
  try {
    return JSON.parse(text ?? 'null');
  } catch {
    return null;
  }
}

/**
 * The synchronous form of `cacheService`: for data that start-up needs at once, and for cases where nothing may happen
 * between reading and writing. None of these calls ever throws.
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
      // The phone is full. Only the developer console misses the value.
    }
  },
};
