import { SecureStorageKeys, secureStorage } from './secureStorage';

/** The access tokens that the current customer has received so far. */
const knownTokens = new Set<unknown>();

/** Whether a token belongs to this customer, not to one who used the phone before. */
export const isOurToken = (token: string) => knownTokens.has(token);

export const clearKnownTokens = () => knownTokens.clear();

/**
 * Stores the tokens of an answer. Returns false without an access token: then nobody has been signed on. Without a new
 * refresh token, the old one stays valid.
 */
export async function saveTokens({ authToken, refreshToken }: Record<string, unknown>): Promise<boolean> {
  if (!authToken) return false;
  knownTokens.add(authToken);
  // Both writes are queued at once, so that a passbook that closes now removes both tokens.
  const write = secureStorage.set(SecureStorageKeys.token, authToken);
  if (refreshToken) await secureStorage.set(SecureStorageKeys.refreshToken, refreshToken);
  await write;
  return true;
}

export const isUserLoggedIn = async () => Boolean(await secureStorage.get(SecureStorageKeys.token));

export function deleteTokens() {
  secureStorage.remove(SecureStorageKeys.token);
  secureStorage.remove(SecureStorageKeys.refreshToken);
}
