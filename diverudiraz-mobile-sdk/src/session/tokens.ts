import { SecureStorageKeys, secureStorage } from './secureStorage';

/** Keeps both tokens of an answer. False when it lacks one: then nobody has been signed on. */
export async function keepTokens({ authToken, refreshToken }: Record<string, unknown>): Promise<boolean> {
  if (!authToken || !refreshToken) return false;
  // Both at once: a passbook that closes now removes both.
  secureStorage.set(SecureStorageKeys.token, authToken);
  await secureStorage.set(SecureStorageKeys.refreshToken, refreshToken);
  return true;
}

export function dropTokens() {
  secureStorage.remove(SecureStorageKeys.token);
  secureStorage.remove(SecureStorageKeys.refreshToken);
}
