import { SecureStorageKeys, secureStorage } from './secureStorage';

/** The access tokens that the present customer has been given so far. */
const given = new Set<unknown>();

/** Whether a token was this customer's, and not one's who had the phone before. */
export const isOurToken = (token: string) => given.has(token);

export const forgetTokens = () => given.clear();

/** Keeps both tokens of an answer. False when it lacks one: then nobody has been signed on. */
export async function saveTokens({ authToken, refreshToken }: Record<string, unknown>): Promise<boolean> {
  if (!authToken || !refreshToken) return false;
  given.add(authToken);
  // Both at once: a passbook that closes now removes both.
  secureStorage.set(SecureStorageKeys.token, authToken);
  await secureStorage.set(SecureStorageKeys.refreshToken, refreshToken);
  return true;
}

export const isUserLoggedIn = async () => Boolean(await secureStorage.get(SecureStorageKeys.token));

export function deleteTokens() {
  secureStorage.remove(SecureStorageKeys.token);
  secureStorage.remove(SecureStorageKeys.refreshToken);
}
