import type { AppUser, GlobalOptions } from '#/core/types';
import { checkKYCStatusForOnboardedUser } from '#/features/kyc/rules';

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
  return 'none';
}
