import { errors } from '#/core/errors';
import { fetchRiskProfiles } from '#/core/masterData/tables';
import { getCurrentRoute, navigate } from '#/core/navigation';
import type { RouteParams } from '#/core/routes';
import { refreshUser } from '#/core/session/customer';
import { fetchGlobalOptions } from '#/core/session/session';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser, DeviceInfo, GlobalOptions } from '#/core/types';
import { onBoardingStage } from './stages';

/** Where opening an account goes on; undefined when nothing is left to do here. */
export function nextStep(
  user: AppUser,
  options: GlobalOptions,
  deviceId?: number | null,
): RouteParams<'auth'> | undefined {
  const { remarks = '', mpinSetup, investorDetails } = user;
  // One that the bank hasn't set yet is 0.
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

/**
 * Opens the step of a customer whose status the bank has just named. A status that the app doesn't know leaves them
 * where they are.
 */
export function onBoardingRedirectionStep(
  appUserStatus: number | undefined,
  user: AppUser,
  device: DeviceInfo | null,
) {
  const stage = onBoardingStage(appUserStatus);
  const options = useStore.getState().globalOptionData ?? {};
  const step =
    stage === 'EmailIdAndPan'
      ? { screen: stage }
      : stage && nextStep({ ...user, appUserStatus }, options, device?.deviceId);
  if (step) navigate('auth', step);
  else showErrorToast(errors.SomethingWentWrong);
}

/** Takes the customer to the step at which they left off. When the bank can't say which, they stay where they are. */
export async function resumeOnboarding() {
  const place = getCurrentRoute();
  try {
    const [options, user, profiles] = await Promise.all([
      fetchGlobalOptions(),
      refreshUser(),
      fetchRiskProfiles(),
    ]);
    useStore.setState({ globalOptionData: options, profiles, verifyingExistingUser: false });
    const step = nextStep(user, options, useStore.getState().deviceInfo?.deviceId);
    // A status that the app doesn't know.
    if (!step) throw new Error(errors.SomethingWentWrong);
    // The customer may have gone elsewhere in the meantime.
    if (getCurrentRoute() === place) navigate('auth', step);
  } catch (error) {
    showErrorToast(error);
  }
}
