import { cacheService, getDeviceUniqueId, localAuthKeys } from '#/core/cache';
import { withTimeout } from '#/core/clock';
import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation/navigation';
import { boolean, number } from '#/core/schema';
import { setSignedInUser } from '#/core/session/customer';
import { cancelSignIn, RemoveBiometricData } from '#/core/session/removal';
import { fetchUserDetailsByToken, getGlobalOptions } from '#/core/session/session';
import { beginSession } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser, LoginTokenResponse } from '#/core/types';
import { enableBiometrics } from '#/features/account/biometricSignIn';
import { checkKycStatus } from '#/features/kyc/api';
import { checkKYCStatusForOnboardedUser } from '#/features/kyc/rules';
import { rnBiometrics } from '#/platform/biometrics';
import { bindDevice, clearGreetingName, returnDeviceToOwner } from './deviceBinding';
import { enterApp } from './enterApp';
import { conflictOfSignIn, type SignInMethod } from './rules';

/** The questions that a sign-in may have. The answer is yes or no. */
export type SignInQuestion = 'deviceLimit' | 'boundToAnother' | 'biometrics' | 'anniversary';
type Ask = (question: SignInQuestion) => Promise<boolean>;

/** Everything between the accepted MPIN or biometrics and the first screen. If a step fails, the sign-in is undone. */
export async function completeSignIn(reply: LoginTokenResponse, method: SignInMethod, ask: Ask) {
  try {
    await beginSession(reply);
    useStore.setState({
      currentBottomTabIndex: 1,
      previousBottomTabIndex: 1,
      // Clears an MPIN reset that was abandoned earlier. Otherwise the next lock would treat it as unfinished.
      resetDevice: false,
    });
    // The next screen depends on the bank's code tables. A quick customer may sign in before they have loaded.
    await Promise.all([loadUser(method), withTimeout(getGlobalOptions()).catch(() => {})]);
    if (method === 'mpin') {
      await cacheService.set(localAuthKeys.mpinSetup, true);
      await clearGreetingName();
      if (!(await resolveDeviceConflicts(reply, ask))) return;
      await offerBiometrics(ask);
    }
    await enterApp(await refreshKycStatus(), () => ask('anniversary'));
  } catch (error) {
    await cancelSignIn();
    throw error;
  }
}

async function loadUser(method: SignInMethod) {
  const user = await fetchUserDetailsByToken();
  if (method === 'biometrics') await expectOwnBiometrics(user.id);
  setSignedInUser(user);
}

/**
 * Throws if the fingerprint or face was enrolled by another customer. The bank signs in the phone's current owner, whom
 * the phone may not know yet: the response to their code may have been lost.
 */
async function expectOwnBiometrics(userId: number) {
  if ((await cacheService.get(localAuthKeys.user_id, number)) === userId) return;
  await RemoveBiometricData();
  throw new Error(errors.BiometricNotAvailableInDevice);
}

/** Throws if the session has ended meanwhile. This error shows no toast, since other code tells the customer. */
function signedInUser(): AppUser {
  const { user } = useStore.getState();
  if (!user) throw new Error(errors.UnAuthorizedError);
  return user;
}

/**
 * Resolves conflicts about whose phone this is, by asking the customer until none is left. Returns false if they
 * decline.
 */
async function resolveDeviceConflicts(reply: LoginTokenResponse, ask: Ask): Promise<boolean> {
  const phone = (await getDeviceUniqueId()) ?? '';
  let conflict = conflictOfSignIn(reply, phone);
  while (conflict) {
    const mayTakeOver = await ask(conflict.kind);
    if (!mayTakeOver) {
      await (conflict.kind === 'deviceLimit' ? leaveForSignUp() : returnDeviceToOwner());
      return false;
    }
    try {
      conflict = await bindDevice(conflict);
      await loadUser('mpin');
    } catch (error) {
      showErrorToast(error);
    }
  }
  return true;
}

/** Leads to the sign-up, which also sets a new MPIN. */
export async function leaveForSignUp({ forgotMpin = false } = {}) {
  await cancelSignIn();
  useStore.getState().setForgotMpin(forgotMpin);
  navigate('auth', { screen: 'signUp' });
}

async function offerBiometrics(ask: Ask) {
  const isDenied = await cacheService.get(localAuthKeys.isBiometricDenied, boolean);
  const { available } = await rnBiometrics.isSensorAvailable().catch(() => ({ available: false }));
  if (isDenied || !available || useStore.getState().biometricToken) return;
  // Runs in the background. If it fails, the next sign-in offers biometrics again.
  if (await ask('biometrics')) enableBiometrics(signedInUser().id).catch(() => {});
  else await cacheService.set(localAuthKeys.isBiometricDenied, true);
}

/**
 * Reads the KYC status again if the KYC wasn't done. The sign-in continues even if that fails: orders check it as well.
 */
async function refreshKycStatus(): Promise<AppUser> {
  const user = signedInUser();
  const { investorDetails } = user;
  const { globalOptionData, setUser } = useStore.getState();
  const { isKYCNotDoneForOnboardedUser } = checkKYCStatusForOnboardedUser(
    user,
    investorDetails?.kycStatus,
    globalOptionData,
  );
  if (!isKYCNotDoneForOnboardedUser) return user;
  try {
    const kycStatus = await withTimeout(checkKycStatus({ isOnboarding: false }));
    if (kycStatus !== undefined && kycStatus > -1 && investorDetails?.kycStatus) {
      setUser({ ...user, investorDetails: { ...investorDetails, kycStatus } });
    }
  } catch (error) {
    showErrorToast(error);
  }
  return signedInUser();
}
