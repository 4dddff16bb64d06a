import { SecureStorageKeys, secureStorage } from './secureStorage';

/** The access tokens that the current customer has received so far. */
const knownTokens = new Set<unknown>();

/** Whether a token belongs to this customer, not to one who used the phone before. */
export const isOurToken = (token: string) => knownTokens.has(token);

export const clearKnownTokens = () => knownTokens.clear();

/** Stores both tokens of an answer. Returns false if one is missing: then nobody has been signed on. */
export async function saveTokens({ authToken, refreshToken }: Record<string, unknown>): Promise<boolean> {
  if (!authToken || !refreshToken) return false;
  knownTokens.add(authToken);
  // The first write isn't awaited: both are queued at once, so that a passbook that closes now removes both.
  secureStorage.set(SecureStorageKeys.token, authToken);
  await secureStorage.set(SecureStorageKeys.refreshToken, refreshToken);
  return true;
}

export const isUserLoggedIn = async () => Boolean(await secureStorage.get(SecureStorageKeys.token));

export function deleteTokens() {
  secureStorage.remove(SecureStorageKeys.token);
  secureStorage.remove(SecureStorageKeys.refreshToken);
}
