import { createQueue } from '#/core/createQueue';
import { plainStore } from '#/platform/plainStore';
import { secureStore } from '#/platform/secureStore';

/** What the passbook keeps on the phone. */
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

/** The keychain holds what opens an account. It isn't made for whole tables of texts, which are no secret. */
const SECRETS: Key[] = [SecureStorageKeys.token, SecureStorageKeys.refreshToken];
const placeOf = (key: Key) => (SECRETS.includes(key) ? secureStore : plainStore);

/** The app keeps things of its own in the same places. */
const nameOf = (key: Key) => `kelvane.${key}`;

const queue = createQueue();

/** In a queue, what removes the tokens of a closed visit can't remove those of the next. */
const inTurn = <Value>(work: () => Promise<Value>) => queue(work).catch(() => undefined);

/** Lasting values. A failure of the phone's store reads as "absent", which is null. */
export const secureStorage = {
  async get(key: Key): Promise<unknown> {
    const read = async () => JSON.parse((await placeOf(key).get(nameOf(key))) ?? 'null');
    return (await inTurn(read)) ?? null;
  },
  async set(key: Key, value: unknown) {
    await inTurn(() => placeOf(key).set(nameOf(key), JSON.stringify(value)));
  },
  async remove(key: Key) {
    await inTurn(() => placeOf(key).remove(nameOf(key)));
  },
  async clear() {
    await Promise.all(Object.values(SecureStorageKeys).map(key => secureStorage.remove(key)));
  },
};
