import { errors } from '#/core/errors';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser, GlobalOptions } from '#/core/types';
import { isOpeningAccount } from '#/core/user/account';
import { checkKYCStatusForOnboardedUser } from '#/features/kyc/rules';
import { onBoardingRedirectionStep } from '#/features/onboarding/resumeOnboarding';

type CartAccess =
  | 'open'
  /** They have to become a customer of the bank first. */
  | 'savingsAccount'
  | 'advisory'
  | 'professionalDetails'
  | 'kyc'
  | 'onboarding'
  | 'unavailable';

/** Where the cart icon leads: to the cart, or to a step that has to come first. */
export function cartAccess(user: AppUser | null, options: GlobalOptions | null): CartAccess {
  if (!user?.id) return 'unavailable';
  const { appUserStatus = 0, investorDetails } = user;
  const status = (name: string) => options?.APPUSERSTATUS?.[name]?.value;
  if (appUserStatus === status('NTBUser')) return 'savingsAccount';
  if (appUserStatus === status('advisoryUser')) return 'advisory';

  const fatcaDone = options?.FATCAREGISTRATIONSTATUS?.done?.value;
  const isFatcaDone = fatcaDone !== undefined && investorDetails?.fatcaRegistrationStatus === fatcaDone;
  const { isNavigateToETBRedirection: isKycUnfinished, isOnboarded } = checkKYCStatusForOnboardedUser(
    user,
    investorDetails?.kycStatus,
    options,
  );
  if (isFatcaDone && !isKycUnfinished) return 'open';
  const bankAccountIsReady = status('bankAccountIsReady');
  if (!isFatcaDone && bankAccountIsReady && appUserStatus >= bankAccountIsReady) return 'professionalDetails';
  if (isKycUnfinished) return isOnboarded ? 'kyc' : 'onboarding';
  return isOpeningAccount(user, options) ? 'onboarding' : 'unavailable';
}

/** `cartAccess` for a purchase, which also needs an open account. */
export function buyerStep(user: AppUser | null, options: GlobalOptions | null): CartAccess {
  const access = cartAccess(user, options);
  return access === 'open' && isOpeningAccount(user, options) ? 'onboarding' : access;
}

/** Opens the step that a customer has to complete before they can buy. */
export function openBuyerStep(step: Exclude<CartAccess, 'open'>, user: AppUser) {
  switch (step) {
    case 'professionalDetails':
      return pushOnce('auth', { screen: 'professinalDetails' });
    case 'kyc':
      return pushOnce('auth', {
        screen: 'etb_redirection',
        params: { stepperCount: 2, isUserOnboarded: true },
      });
    case 'unavailable':
      return showErrorToast(errors.SomethingWentWrong);
    default:
      onBoardingRedirectionStep(user.appUserStatus, user, useStore.getState().deviceInfo);
  }
}
