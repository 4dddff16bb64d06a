import { support_email_id } from '#/core/constants';

export const KYC_DUE = 27;
/** A refusal with this code contains its own reason. */
export const REFUSED_WITH_REASON = 1475;
/** With one of these statuses, a customer can't open an account. */
export const BLOCKED_STATUSES = [5, 6, 17, KYC_DUE];

const ASK_US = `Please mail us at ${support_email_id} for assistance.`;
const UNABLE = 'Oops! We are unable to onboard you onto the App at this moment';
const NO_DETAILS =
  'Oops! We seem to be missing a few key details needed for your profile. Please visit your nearest Branch & update the details.';

const BLOCKED: Record<string, string> = {
  'USER FROM BLOCKED COUNTRIES': `${UNABLE}. ${ASK_US}`,
  MF_RTA_NOT_FOUND:
    'Oops! We seem to be missing a few key details. Please update your details with the Registrar and Transfer Agents (RTA) and retry.',
};

/**
 * The reason why a customer can't open an account, by their status and the bank's remark. In English, whatever the
 * app's language.
 */
export function warningText({
  appUserStatus,
  remarks = '',
}: {
  appUserStatus?: number;
  remarks?: string;
}): string {
  switch (appUserStatus) {
    case 5:
      return `${UNABLE} since you are an Advisory with the Bank.`;
    case 6:
      return `${UNABLE} because you have an existing investment service account with the Bank. ${ASK_US}`;
    case 17:
      return BLOCKED[remarks] ?? NO_DETAILS;
    case KYC_DUE:
      return remarks.includes(support_email_id)
        ? remarks
        : 'Oops! We are unable to onboard you onto the Plenvia App at this moment, since you are not KYC compliant. Kindly visit a nearest Veltra Bank branch to update your KYC and try again.';
    case REFUSED_WITH_REASON:
      return remarks;
    default:
      return '';
  }
}
