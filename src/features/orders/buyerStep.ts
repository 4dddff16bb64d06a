import { isOpeningAccount } from '#/core/account';
import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AppUser, GlobalOptions } from '#/core/types';
import { checkKYCStatusForOnboardedUser } from '#/features/kyc/rules';
import { onBoardingRedirectionStep } from '#/features/onboarding/resumeOnboarding';

type CartAccess =
  | 'open'
  /** To the bank first, to become its customer. */
  | 'savingsAccount'
  | 'advisory'
  | 'professionalDetails'
  | 'kyc'
  | 'onboarding'
  | 'none';

/** Where the cart icon leads: to the cart, or to what the customer has to do before. */
export function cartAccess(user: AppUser | null, options: GlobalOptions | null): CartAccess {
  if (!user?.id) return 'none';
  const { appUserStatus = 0, investorDetails } = user;
  const status = (name: string) => options?.APPUSERSTATUS?.[name]?.value;
  if (appUserStatus === status('NTBUser')) return 'savingsAccount';
  if (appUserStatus === status('advisoryUser')) return 'advisory';

  const fatcaDone = options?.FATCAREGISTRATIONSTATUS?.done?.value;
  const isFatcaDone = fatcaDone !== undefined && investorDetails?.fatcaRegistrationStatus === fatcaDone;
  const { isNavigateToETBRedirection: isKycOpen, isOnboarded } = checkKYCStatusForOnboardedUser(
    user,
    investorDetails?.kycStatus,
    options,
  );
  if (isFatcaDone && !isKycOpen) return 'open';
  const bankAccountIsReady = status('bankAccountIsReady');
  if (!isFatcaDone && bankAccountIsReady && appUserStatus >= bankAccountIsReady) return 'professionalDetails';
  if (isKycOpen) return isOnboarded ? 'kyc' : 'onboarding';
  return isOpeningAccount(user, options) ? 'onboarding' : 'none';
}

/** The same for who wants to buy: for that the account has to be open. */
export function buyerStep(user: AppUser | null, options: GlobalOptions | null): CartAccess {
  const access = cartAccess(user, options);
  return access === 'open' && isOpeningAccount(user, options) ? 'onboarding' : access;
}

/** Takes a customer who can't buy yet to what they have to do before. */
export function openBuyerStep(step: Exclude<CartAccess, 'open'>, user: AppUser) {
  switch (step) {
    case 'professionalDetails':
      return navigate('auth', { screen: 'professinalDetails' });
    case 'kyc':
      return navigate('auth', {
        screen: 'etb_redirection',
        params: { stepperCount: 2, isUserOnboarded: true },
      });
    case 'none':
      return showErrorToast(errors.SomethingWentWrong);
    default:
      onBoardingRedirectionStep(user.appUserStatus, user, useStore.getState().deviceInfo);
  }
}
