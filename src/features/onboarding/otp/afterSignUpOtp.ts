import { cacheService, localAuthKeys } from '#/core/cache';
import { uploadDeviceInfo } from '#/core/deviceRecord';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import type { RouteParams } from '#/core/routes';
import { welcome } from '#/core/session/customer';
import { RemoveBiometricData, withdrawSignIn } from '#/core/session/removal';
import { fetchUserDetailsByToken, getGlobalOptions } from '#/core/session/session';
import { keepTokens } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { type AppUser, type GlobalOptions, RegisteredDevice } from '#/core/types';
import { nextStep } from '../resumeOnboarding';
import { registerFcmToken, type VerifiedOtp } from '../signUp/api';

/** Takes in whom a correct code belongs to. When that fails, nothing of the session is left. */
export async function takeIn({ appUserId, ...tokens }: VerifiedOtp) {
  await keepTokens(tokens);
  registerFcmToken(appUserId);
  const { forgotMpin, setResetDevice } = useStore.getState();
  const ownerOfPhone = await cacheService.get<number>(localAuthKeys.user_id);
  if (!ownerOfPhone && appUserId) await cacheService.set(localAuthKeys.user_id, appUserId);
  if (forgotMpin && ownerOfPhone && ownerOfPhone !== appUserId) {
    // The fingers and faces that open this phone's app are somebody else's.
    setResetDevice(false);
    await RemoveBiometricData();
  }
  try {
    const user = await fetchUserDetailsByToken();
    welcome(user);
    cacheService.set(localAuthKeys.shortName, user.shortName);
    cacheService.set(localAuthKeys.gender, user.gender);
    return user;
  } catch (error) {
    await withdrawSignIn();
    throw error;
  }
}

/** The step at which somebody goes on who has no MPIN yet. */
function stepWithoutMpin(
  user: AppUser,
  options: GlobalOptions,
  deviceId: number,
): RouteParams<'auth'> | undefined {
  const isNew = options.APPUSERSTATUS?.NTBUser?.value === user.appUserStatus;
  if (isNew && user.investorDetails?.panCardNumber) return { screen: 'setPin', params: { ntb: true } };
  return nextStep(user, options, deviceId);
}

/** Where a correct code leads. */
export async function goOnAfterOtp(user: AppUser, deviceId: number) {
  const { forgotMpin, setVerifiyingExistingUser } = useStore.getState();
  if (forgotMpin) return navigate('auth', { screen: 'setPin' });
  if (user.mpinSetup) return goToSignIn();
  const step = stepWithoutMpin(user, await getGlobalOptions(), deviceId);
  if (step?.screen === 'pan') setVerifiyingExistingUser(true);
  if (step) navigate('auth', step);
  return Boolean(step);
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
