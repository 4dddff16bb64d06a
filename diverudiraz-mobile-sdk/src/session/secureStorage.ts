import { createQueue } from '#/core/createQueue';
import { plainStore } from '#/platform/plainStore';
import { secureStore } from '#/platform/secureStore';

/** The keys of what the passbook stores on the phone. */
export const SecureStorageKeys = {
  token: 'YXV0aFRva2Vu',
  refreshToken: 'cmVmcmVzaFRva2Vu',
  cmsVersion: 'cmsVersion',
  cmsTranslations: 'cmsTranslations',
  cmsMiscellaneous: 'cmsMiscellaneous',
  language: 'language',
  hideBalance: 'hideBalance',
  introModal: 'introModal',
} as const;

type Key = (typeof SecureStorageKeys)[keyof typeof SecureStorageKeys];

/** Only the tokens go into the keychain. It isn't made for whole tables of texts, which aren't secret anyway. */
const SECRETS: Key[] = [SecureStorageKeys.token, SecureStorageKeys.refreshToken];
const storeOf = (key: Key) => (SECRETS.includes(key) ? secureStore : plainStore);

/** Prefixed, because the app stores its own values in the same stores. */
const storageKeyOf = (key: Key) => `kelvane.${key}`;

const queue = createQueue();

/** Runs one task at a time. Otherwise removing the tokens of a closed visit could remove those of the next one. */
const enqueue = <Value>(task: () => Promise<Value>) => queue(task).catch(() => undefined);

/** Persistent values. If the phone's store fails, a value reads as absent, which is null. */
export const secureStorage = {
  async get(key: Key): Promise<unknown> {
    const read = async () => JSON.parse((await storeOf(key).get(storageKeyOf(key))) ?? 'null');
    return (await enqueue(read)) ?? null;
  },
  async set(key: Key, value: unknown) {
    await enqueue(() => storeOf(key).set(storageKeyOf(key), JSON.stringify(value)));
  },
  async remove(key: Key) {
    await enqueue(() => storeOf(key).remove(storageKeyOf(key)));
  },
  async clear() {
    await Promise.all(Object.values(SecureStorageKeys).map(key => secureStorage.remove(key)));
  },
};
