import type { AppUser, GlobalOptions } from '#/core/types';
import { checkUserOnboarded } from '#/core/user/account';

/** The meaning of a KYC status, by the bank's codes. */
export function getKycStatus(status = 0, options?: GlobalOptions | null) {
  const is = (name: string) => options?.KYCSTATUS?.[name]?.value === status;
  return {
    isKYCStatusInProgress: is('inProgress'),
    isKYCStatusExpired: is('expired'),
    isKYCStatusDone: is('done'),
    isKYCStatusFailed: is('failed'),
    isKYCStatusIncomplete: is('incomplete'),
    isKYCStatusHold: is('hold'),
    isKYCStatusPending: is('pending'),
    isKYCStatusRegistered: is('registered'),
    isKYCStatusRegisteredModified: is('modified'),
  };
}

/** What a customer with this KYC status may do, and where they have to go otherwise. */
export function checkKYCStatusForOnboardedUser(
  user: AppUser | null,
  status: number | undefined,
  options: GlobalOptions | null,
) {
  const flags = getKycStatus(status, options);
  const isRegistered = flags.isKYCStatusRegistered || flags.isKYCStatusRegisteredModified;
  const isOnboarded = checkUserOnboarded(user, options);
  const canOnboardWithCurrentKycStatus = flags.isKYCStatusDone || isRegistered;
  return {
    ...flags,
    isOnboarded,
    canOnboardWithCurrentKycStatus,
    isKYCNotVerifiedForOnboardedUser: isOnboarded && isRegistered,
    isNavigateToETBRedirection:
      flags.isKYCStatusInProgress ||
      flags.isKYCStatusHold ||
      flags.isKYCStatusPending ||
      flags.isKYCStatusExpired ||
      flags.isKYCStatusIncomplete,
    isOnboardedSuccessfully: isOnboarded && canOnboardWithCurrentKycStatus,
    isKYCNotDoneForOnboardedUser: isOnboarded && !flags.isKYCStatusDone,
  };
}
