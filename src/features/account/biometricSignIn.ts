import { cacheService, localAuthKeys } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { needed, record, text } from '#/core/records';
import { useStore } from '#/core/store';
import { rnBiometrics } from '#/platform/biometrics';

/** Gives the bank this phone's public key. What comes back is the text that later sign-ins sign. */
export async function setupBiometric(userId: number, pubKey: string): Promise<string> {
  const deviceUniqueId = await cacheService.get<string>(localAuthKeys.deviceUniqueId);
  const path = `UserManagement/AppUser/${userId}/${API_ENDPOINTS.setupBiometric}`;
  return bodyOf(await Api.post(path, { deviceUniqueId, pubKey }), record({ biometricToken: needed(text) }))
    .biometricToken;
}

/**
 * From now on this customer signs in by finger or face. Counts only once the bank has agreed. The keys are new each
 * time: older ones may have been made for somebody else's fingers.
 */
export async function enableBiometrics(userId: number) {
  const keys = await rnBiometrics.createKeys().catch(() => null);
  // The customer has turned away from the phone's prompt.
  if (!keys) return;
  const biometricToken = await setupBiometric(userId, keys.publicKey);
  useStore.setState({ biometricToken, isBiometricsEnabled: true });
  await Promise.all([
    cacheService.set(localAuthKeys.biometricSetup, true),
    cacheService.set(localAuthKeys.isBiometricsEnabled, true),
    cacheService.set(localAuthKeys.biometricToken, biometricToken),
  ]);
}
