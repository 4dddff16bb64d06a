import { cacheService, localAuthKeys, phoneId } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { needed, record, text } from '#/core/records';
import { RemoveBiometricData } from '#/core/session/removal';
import { useStore } from '#/core/store';
import { userPath } from '#/core/userPath';
import { rnBiometrics } from '#/platform/biometrics';

/** Gives the bank this phone's public key. What comes back is the text that later sign-ins sign. */
export async function setupBiometric(userId: number, pubKey: string): Promise<string> {
  const path = userPath(userId, API_ENDPOINTS.setupBiometric);
  const phone = { deviceUniqueId: await phoneId(), pubKey };
  const reply = await onceRenewed(() => Api.post(path, phone));
  return bodyOf(reply, record({ biometricToken: needed(text) })).biometricToken;
}

let previous: Promise<unknown> = Promise.resolve();

/** Waits for the change before it: an answer that comes late must not undo what the customer has chosen since. */
function inTurn(change: () => Promise<void>): Promise<void> {
  const own = previous.then(change);
  previous = own.catch(() => {});
  return own;
}

/**
 * From now on this customer signs in by finger or face. Counts only once the bank has agreed. The keys are new each
 * time: older ones may have been made for somebody else's fingers.
 */
export const enableBiometrics = (userId: number) =>
  inTurn(async () => {
    const keys = await rnBiometrics.createKeys().catch(() => null);
    // The customer has turned away from the phone's prompt.
    if (!keys) return;
    const biometricToken = await setupBiometric(userId, keys.publicKey);
    // Meanwhile the phone may have gone to another customer, whom this must not let in as the first.
    if (useStore.getState().user?.id !== userId) return;
    useStore.setState({ biometricToken, isBiometricsEnabled: true });
    await Promise.all([
      cacheService.set(localAuthKeys.biometricSetup, true),
      cacheService.set(localAuthKeys.isBiometricsEnabled, true),
      cacheService.set(localAuthKeys.biometricToken, biometricToken),
      // Whoever else sets an MPIN on this phone switches it off.
      cacheService.set(localAuthKeys.user_id, userId),
      cacheService.remove(localAuthKeys.isBiometricDenied),
    ]);
  });

/** From now on the phone lets nobody in by finger or face, whatever becomes of the call that tells the bank. */
export const disableBiometrics = (userId: number) =>
  inTurn(async () => {
    await RemoveBiometricData();
    // The next sign-in needn't offer what the customer has just turned down.
    await cacheService.set(localAuthKeys.isBiometricDenied, true);
    const path = userPath(userId, API_ENDPOINTS.disableBiometric);
    const phone = { deviceUniqueId: await phoneId() };
    expectDone(await onceRenewed(() => Api.post(path, phone)));
  });
