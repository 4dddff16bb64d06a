import type { Destination, ScreenName, ScreenParams } from '#/core/navigation/routes';
import type { Id } from '#/core/schema';
import type { AppUser } from '#/core/types';
import { checkKYCStatusForOnboardedUser } from '#/features/kyc/rules';
import { onBoardingStage } from '#/features/onboarding/stages';
import type { CallBackStatus, WebViewRouteParams } from './types';

type PageKind = 'kyc' | 'authentication' | 'broking' | 'plain';

export function pageKind(params: WebViewRouteParams): PageKind {
  if (params.kyc || params.isUserOnboarded) return 'kyc';
  if (params.ztrRedirect) return 'broking';
  return params.phoneNumberTermsAndConditions || params.phoneNumberPrivacyPolicy ? 'plain' : 'authentication';
}

/** How a form has ended, judging by its current URL. Undefined while it is still open. */
export function formOutcome(url: string): 'success' | 'error' | undefined {
  if (url.includes('success')) return 'success';
  return url.includes('error') ? 'error' : undefined;
}

/** A route to open, or "back". */
export type ExitDestination = Destination | 'back';

const onboarding = <Screen extends ScreenName<'auth'>>(
  screen: Screen,
  params?: ScreenParams<'auth', Screen>,
) => ['auth', { screen, params }] as Destination;

/** Whatever happened on the form, only the bank knows the KYC status. */
const toKycCheck = ({ isUserOnboarded }: WebViewRouteParams, isRedirectedFromKYCForm = false): Destination =>
  onboarding('etb_redirection', { stepperCount: 2, isRedirectedFromKYCForm, isUserOnboarded });

/** The next screen after a KYC form. */
export function destinationAfterKyc(
  params: WebViewRouteParams,
  isSuccess: boolean,
  user: AppUser | null,
): ExitDestination {
  if (params.kyc) {
    if (params.isUpdateKYC) {
      const status = user?.investorDetails?.kycStatus;
      const kyc = checkKYCStatusForOnboardedUser(user, status, params.fetchGlobalOption ?? null);
      return kyc.isOnboardedSuccessfully ? onboarding('SuccessfulScreen') : toKycCheck(params);
    }
    if (isSuccess && params.isUserOnboarded) return ['landing', { screen: 'dashboard' }];
    return toKycCheck(params, isSuccess);
  }
  const { isKycFromTransaction, navPath, navScreen } = params;
  if (!isKycFromTransaction || !navPath) return 'back';
  const navParams = { ...params.navParams, isKycUpdateSuccess: isSuccess };
  return [navPath, navScreen ? { screen: navScreen, params: navParams } : navParams] as Destination;
}

/** Where Back leads from a page that hasn't ended. */
export function destinationOnBack(params: WebViewRouteParams): ExitDestination {
  if (params.kyc) return toKycCheck(params);
  return params.isNtb ? ['landing', { screen: 'home' }] : 'back';
}

/** The identification step's codes for the ways in which a PAN isn't linked with its Aadhaar number. */
const PAN_ERROR_CODES: Record<number, number> = { 1: 1398, 2: 1397, 4: 1396, 5: 1528 };

export const isBlocked = (status?: number) => onBoardingStage(status) === 'BlockCustomer';

interface Authenticated {
  /** The customer's current record. */
  user: AppUser | null;
  /** The customer has entered their MPIN. If not, they have only confirmed a code, and the MPIN comes next. */
  hasEnteredMpin: boolean;
  forgotMpin: boolean | null;
  deviceId?: Id;
}

/** The next screen after an authentication that the bank has settled. */
export function destinationAfterAuthentication(
  outcome: CallBackStatus,
  { user, hasEnteredMpin, forgotMpin, deviceId }: Authenticated,
): Destination {
  const { handleCallbackStatus, isOnboarding, panAadharLinkStatus = 0, remarks, message = '' } = outcome;
  if (handleCallbackStatus) {
    if (!user?.mpinSetup) return onboarding('setPin');
    if (hasEnteredMpin && isOnboarding !== false) return onboarding('ChooseAccount');
    return forgotMpin ? onboarding('setPin') : ['signInMpin', {}];
  }
  const errorCodeFromKERVO = isOnboarding === false ? undefined : PAN_ERROR_CODES[panAadharLinkStatus];
  if (errorCodeFromKERVO) return onboarding('pan', { errorCodeFromKERVO, remarks });
  return onboarding('pan', { deviceId, retryDeviceBinding: true, message });
}
