import { cacheService, localAuthKeys } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { useStore } from '#/core/store';
import { rnBiometrics } from '#/platform/biometrics';

/** Gives the bank this phone's public key. What comes back is the text that later sign-ins sign. */
export async function setupBiometric(userId: number, pubKey: string): Promise<string> {
  const deviceUniqueId = await cacheService.get<string>(localAuthKeys.deviceUniqueId);
  const path = `UserManagement/AppUser/${userId}/${API_ENDPOINTS.setupBiometric}`;
  return bodyOf(await Api.post<{ biometricToken: string }>(path, { deviceUniqueId, pubKey })).biometricToken;
}

async function publicKey(): Promise<string> {
  const { keysExist } = await rnBiometrics.biometricKeysExist();
  const known = keysExist && (await cacheService.get<string>(localAuthKeys.publicKey));
  if (known) return known;
  const created = await rnBiometrics.createKeys();
  await cacheService.set(localAuthKeys.publicKey, created.publicKey);
  return created.publicKey;
}

/** From now on this customer signs in by finger or face. Counts only once the bank has agreed. */
export async function enableBiometrics(userId: number) {
  const biometricToken = await setupBiometric(userId, await publicKey());
  useStore.setState({ biometricToken, isBiometricsEnabled: true });
  await Promise.all([
    cacheService.set(localAuthKeys.biometricSetup, true),
    cacheService.set(localAuthKeys.isBiometricsEnabled, true),
    cacheService.set(localAuthKeys.biometricToken, biometricToken),
  ]);
}
