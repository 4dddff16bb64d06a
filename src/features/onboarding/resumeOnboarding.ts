import { errors } from '#/core/errors';
import { getCurrentRoute, navigate, sameScreenCheck } from '#/core/navigation/navigation';
import type { RouteParams } from '#/core/navigation/routes';
import type { Id } from '#/core/schema';
import { refreshUser } from '#/core/session/customer';
import { getGlobalOptions } from '#/core/session/session';
import { isMpinPending, sessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser, DeviceInfo, GlobalOptions } from '#/core/types';
import { signInInstead } from './shared/goToSignIn';
import { onBoardingStage } from './stages';

/** The next step of the sign-up. Undefined if there is none. */
export function nextStep(
  user: AppUser,
  options: GlobalOptions,
  deviceId?: Id | null,
): RouteParams<'auth'> | undefined {
  const { remarks = '', mpinSetup, investorDetails } = user;
  // The bank sends 0 if it hasn't set a status yet.
  const appUserStatus = user.appUserStatus || 1;
  const is = (name: string) => options.APPUSERSTATUS?.[name]?.value === appUserStatus;
  const identification: RouteParams<'auth'> = {
    screen: 'pan',
    params: { phoneNumber: user.contactNumber, countryCode: user.contactNumberCountryCode, deviceId },
  };
  if (is('registrationInitiated')) return identification;
  if (is('NTBUser')) {
    if (mpinSetup) return { screen: 'ntb_redirection', params: { redirectedFrom: 'home' } };
    return investorDetails?.panCardNumber
      ? { screen: 'setPin', params: { ntb: true } }
      : { screen: 'EmailIdAndPan' };
  }
  if (is('KERVOVerified') && mpinSetup) return { screen: 'ChooseAccount' };
  if (is('investmentAccountReady')) return { screen: 'etb_redirection', params: { stepperCount: 2 } };
  const screen = onBoardingStage(appUserStatus);
  switch (screen) {
    case 'BlockCustomer':
      return { screen: 'pan', params: { isOpenWarningModal: true, appUserStatus, remarks, deviceId } };
    case 'pan':
      return identification;
    default:
      return screen ? { screen } : undefined;
  }
}

/** The steps for people without an MPIN. */
const BEFORE_MPIN: (string | undefined)[] = ['signUp', 'pan', 'EmailIdAndPan', 'setPin'];

/**
 * Opens a step of the sign-up. The later ones don't work for a guest, who has to set an MPIN first. If the app doesn't
 * know the step, the customer stays where they are.
 */
export function openStep(step?: RouteParams<'auth'>) {
  const isTooEarly = sessionState() === 'guest' && !BEFORE_MPIN.includes(step?.screen);
  if (!step || (isTooEarly && getCurrentRoute() === 'setPin')) showErrorToast(errors.SomethingWentWrong);
  else navigate('auth', isTooEarly ? { screen: 'setPin' } : step);
}

/** Opens the step for a status that the bank has just sent. */
export function onBoardingRedirectionStep(
  appUserStatus: number | undefined,
  user: AppUser,
  device: DeviceInfo | null,
) {
  const stage = onBoardingStage(appUserStatus);
  const options = useStore.getState().globalOptionData ?? {};
  // The bank has just asked for the PAN. `nextStep` would skip that if the record has one.
  const step =
    stage === 'EmailIdAndPan'
      ? { screen: stage }
      : stage && nextStep({ ...user, appUserStatus }, options, device?.deviceId);
  openStep(step);
}

/** Opens the step where the customer stopped. If that can't be found out, they stay where they are. */
export async function resumeOnboarding() {
  const isSameScreen = sameScreenCheck();
  try {
    const [options, user] = await Promise.all([getGlobalOptions(), refreshUser()]);
    useStore.setState({ verifyingExistingUser: false });
    const step = nextStep(user, options, useStore.getState().deviceInfo?.deviceId);
    if (isMpinPending()) await signInInstead();
    else if (isSameScreen()) openStep(step);
  } catch (error) {
    showErrorToast(error);
  }
}
