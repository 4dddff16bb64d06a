import { testIds } from '#/components/global/testIds';
import type { ColorName } from '#/components/global/theme/colors';
import type { TextKey } from '#/core/i18n/i18n';
import type { getKycStatus } from '#/features/kyc/rules';

const ids = testIds.kycStatusModalKeys;

/** What the upper button does, in addition to closing the notice. */
type Action = 'close' | 'form' | 'branch';

export interface KycNotice {
  badge: TextKey;
  badgeColor: ColorName;
  badgeBackground: ColorName;
  title: TextKey;
  message: TextKey;
  button: TextKey;
  action: Action;
  canSkip: boolean;
  /** The test identifiers of its texts. */
  keys: Record<'badge' | 'title' | 'message', string>;
}

const RED = { badgeColor: 'darkRedBackground', badgeBackground: 'dreamCarColor' } as const;

export const IN_PROCESS: KycNotice = {
  badge: 'kyc_status.in_process',
  badgeColor: 'warning_800',
  badgeBackground: 'fundDividend',
  title: 'kyc_status.kyc_status_in_progress_title',
  message: 'kyc_status.kyc_status_in_progress_message',
  button: 'common.okay',
  action: 'close',
  canSkip: false,
  keys: {
    badge: ids.kyc_status_in_process,
    title: ids.kyc_status_in_progress_title,
    message: ids.kyc_status_in_progress_message,
  },
};

const PENDING: KycNotice = {
  ...RED,
  badge: 'kyc_status.not_completed',
  title: 'kyc_status.kyc_status_pending_title',
  message: 'kyc_status.kyc_status_pending_message',
  button: 'dashboard.complete_now',
  action: 'form',
  canSkip: true,
  keys: {
    badge: ids.kyc_status_modal_not_verified,
    title: ids.kyc_status_modal_not_verified_title,
    message: ids.kyc_status_modal_not_verified_message,
  },
};

const EXPIRED: KycNotice = {
  ...PENDING,
  badge: 'kyc_status.re_kyc_required',
  title: 'kyc_status.kyc_status_expired_title',
  message: 'kyc_status.kyc_status_expired_message',
};

const HOLD: KycNotice = {
  badge: 'kyc_status.on_hold',
  badgeColor: 'homeIconColor',
  badgeBackground: 'tagLightBlue',
  title: 'kyc_status.kyc_status_hold_title',
  message: 'kyc_status.kyc_status_hold_message',
  button: 'kyc_status.find_branch',
  action: 'branch',
  canSkip: true,
  keys: {
    badge: ids.kyc_status_modal_on_hold,
    title: ids.kyc_status_modal_on_hold_title,
    message: ids.kyc_status_modal_on_hold_message,
  },
};

const REJECTED: KycNotice = {
  ...RED,
  badge: 'kyc_status.rejected',
  title: 'kyc_status.kyc_status_rejected_title',
  message: 'kyc_status.kyc_status_rejected_message',
  button: 'common.okay',
  action: 'close',
  canSkip: false,
  keys: {
    badge: ids.kyc_status_modal_rejected,
    title: ids.kyc_status_modal_rejected_title,
    message: ids.kyc_status_modal_rejected_message,
  },
};

/** The notice for a KYC status that prevents investments. Undefined for other statuses. */
export function kycNotice(status: ReturnType<typeof getKycStatus>): KycNotice | undefined {
  if (status.isKYCStatusInProgress) return IN_PROCESS;
  // After a failure, the customer can only do the KYC again.
  if (status.isKYCStatusPending || status.isKYCStatusFailed) return PENDING;
  if (status.isKYCStatusExpired) return EXPIRED;
  if (status.isKYCStatusHold) return HOLD;
  // The bank calls a KYC incomplete if the registration agency (KRA) has rejected it.
  if (status.isKYCStatusIncomplete) return REJECTED;
}
