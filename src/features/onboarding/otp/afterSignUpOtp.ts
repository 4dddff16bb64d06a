import { cacheService, localAuthKeys } from '#/core/cache';
import { uploadDeviceInfo } from '#/core/deviceRecord';
import { errors } from '#/core/errors';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import { number } from '#/core/records';
import { welcome } from '#/core/session/customer';
import { RemoveBiometricData, withdrawSignIn } from '#/core/session/removal';
import { fetchUserDetailsByToken, getGlobalOptions } from '#/core/session/session';
import { beginSession } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { type AppUser, RegisteredDevice } from '#/core/types';
import { nextStep } from '../resumeOnboarding';
import { registerFcmToken, type VerifiedOtp } from '../signUp/api';

/**
 * Takes in whom a correct code belongs to, unless they have turned back by then. When it fails, nothing of the session
 * is left.
 */
export async function takeIn({ appUserId, ...tokens }: VerifiedOtp, isWanted = () => true) {
  const goesOn = await beginSession(tokens);
  registerFcmToken(appUserId);
  const { forgotMpin, setResetDevice } = useStore.getState();
  const ownerOfPhone = await cacheService.get(localAuthKeys.user_id, number);
  if (!ownerOfPhone && appUserId) await cacheService.set(localAuthKeys.user_id, appUserId);
  if (forgotMpin && ownerOfPhone && ownerOfPhone !== appUserId) {
    // The fingers and faces that open this phone's app are somebody else's.
    setResetDevice(false);
    await RemoveBiometricData();
  }
  try {
    const user = await fetchUserDetailsByToken();
    if (!isWanted()) return undefined;
    welcome(user);
    // Turning back from what follows gives the sign-in up.
    useStore.getState().setVerifiyingExistingUser(true);
    cacheService.set(localAuthKeys.shortName, user.shortName);
    cacheService.set(localAuthKeys.gender, user.gender);
    return user;
  } catch (error) {
    // Whoever has turned back may have signed in by now.
    if (goesOn()) await withdrawSignIn();
    throw error;
  }
}

/** Where a correct code leads. */
export async function goOnAfterOtp(user: AppUser, deviceId: number) {
  if (useStore.getState().forgotMpin) return navigate('auth', { screen: 'setPin' });
  if (user.mpinSetup) return goToSignIn();
  const step = nextStep(user, await getGlobalOptions(), deviceId);
  // A status that the app doesn't know.
  if (!step) throw new Error(errors.SomethingWentWrong);
  navigate('auth', step);
}

/** A customer who has an MPIN signs in with it. The code has only shown whose phone this is. */
async function goToSignIn() {
  const { deviceInfo, setHoldingsPresent } = useStore.getState();
  await withdrawSignIn();
  const device = await uploadDeviceInfo(deviceInfo, 'get')
    .then(reply => bodyOf(reply, RegisteredDevice))
    .catch(() => undefined);
  if (device) setHoldingsPresent(device.holdingsPresent ?? false);
  navigate('signInMpin');
}
