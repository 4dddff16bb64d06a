import { keyValueStore } from '#/platform/keyValueStore';
import { plainStore } from '#/platform/plainStore';
import { secureStore } from '#/platform/secureStore';
import { localAuthKeys } from './cacheKeys';
import { anything, type Reader, text } from './records';

export { localAuthKeys };

/** These open the customer's account. */
const SECRETS: string[] = [localAuthKeys.token, localAuthKeys.refreshToken, localAuthKeys.biometricToken];

/** By these the bank knows this phone: another one that is set up from its backup mustn't pass for it. */
const IDS: string[] = [localAuthKeys.deviceUniqueId, localAuthKeys.deviceId];

/** They lie in the phone's keychain, which no backup takes along. */
const GUARDED = [...SECRETS, ...IDS];

let lastSecret: Promise<unknown> = Promise.resolve();

/** The keychain is slow, and may finish in another order than it was asked. */
function inOrder<T>(operation: () => Promise<T>): Promise<T> {
  const result = lastSecret.then(operation);
  lastSecret = result.catch(() => undefined);
  return result;
}

/**
 * Older versions kept the secrets with the rest, in the clear. There they stay until the keychain has taken them. Ids from
 * there may be another phone's.
 */
const guarded = {
  get: (key: string) =>
    inOrder(async () => {
      const plain = SECRETS.includes(key) ? await plainStore.get(key) : null;
      if (plain === null) return secureStore.get(key);
      if (await secureStore.set(key, plain)) await plainStore.remove(key);
      return plain;
    }),
  set: (key: string, text: string) =>
    inOrder(async () => {
      await plainStore.remove(key);
      return secureStore.set(key, text);
    }),
  remove: (key: string) =>
    inOrder(async () => {
      await plainStore.remove(key);
      return secureStore.remove(key);
    }),
};

const placeOf = (key: string) => (GUARDED.includes(key) ? guarded : plainStore);

async function quietly<T>(operation: () => Promise<T>): Promise<T | undefined> {
  try {
    return await operation();
  } catch {
    return undefined;
  }
}

/**
 * Null when nothing is stored, undefined when it can't be read: it may be damaged, or come from a version of the app that
 * kept something else there.
 */
function get(key: string): Promise<unknown>;
function get<T>(key: string, read: Reader<T>): Promise<T | null | undefined>;
function get(key: string, read: Reader<unknown> = anything) {
  return quietly(async () => {
    const value: unknown = JSON.parse((await placeOf(key).get(key)) ?? 'null');
    return value === null ? null : read(value);
  });
}

/** What must outlive a restart. Nothing here fails towards the caller. */
export const cacheService = {
  get,

  set: (key: string, value: unknown) => quietly(() => placeOf(key).set(key, JSON.stringify(value ?? null))),

  remove: (key: string) => quietly(() => placeOf(key).remove(key)),

  clear: () =>
    quietly(async () => {
      keyValueStore.clearAll();
      await Promise.all(GUARDED.map(guarded.remove));
    }),
};

/** The id by which the bank knows this phone. */
export const phoneId = () => cacheService.get(localAuthKeys.deviceUniqueId, text);
