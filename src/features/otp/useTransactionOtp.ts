import { trackOrderInFlight } from '#/bank/cart/orderPage';
import {
  generateOTPForTwoFATransaction,
  type VerifiedTransaction,
  verifyOTPForTwoFATransaction,
} from './api';
import { type OtpAddress, useOtpStep } from './useOtpStep';

const service = {
  send: generateOTPForTwoFATransaction,
  verify: (code: string, reference: string) =>
    trackOrderInFlight(verifyOTPForTwoFATransaction(code, reference)),
};

/** Orders that one code confirms. */
export interface OtpGroup {
  txnRefNo?: string;
  /** Where the code was sent, in the bank's words. */
  msg?: string;
  mobileNumber?: string | null;
  emailId?: string | null;
}

export type TransactionOtpAnswer =
  | ({ outcome: 'verified' } & VerifiedTransaction)
  /** No more codes are possible for this group. */
  | { outcome: 'usedUp' }
  /** The customer wants the code by e-mail, but there was no group for that. */
  | { outcome: 'email' };

const addressOf = (group?: OtpGroup): OtpAddress | undefined =>
  group?.txnRefNo && (group.mobileNumber || group.emailId)
    ? { reference: group.txnRefNo, sentTo: group.msg ?? '' }
    : undefined;

/**
 * Confirms a group of orders with a code. The screen has to show `<PurchaseOtp {...otp} />`:
 *
 *     const answer = await otp.confirm('mobileGroup', groups.mobileGroup[0], theOnlyEmailGroup);
 *     if (answer?.outcome === 'verified') …
 *
 * The answer is undefined if no code could be sent, or if the customer cancelled the payment. Both have been shown.
 */
export function useTransactionOtp() {
  const { open, confirm } = useOtpStep<VerifiedTransaction, TransactionOtpAnswer>(service);
  return {
    open,
    service,
    /**
     * If the group is missing or has no address, the sheet says that it isn't known. With `emailGroup`, the sheet
     * itself can switch to e-mail. Otherwise the answer is "email".
     */
    confirm: (kind: 'mobileGroup' | 'emailGroup', group?: OtpGroup, emailGroup?: OtpGroup) =>
      kind === 'mobileGroup'
        ? confirm({ mobile: addressOf(group), email: addressOf(emailGroup) })
        : confirm({ email: addressOf(group) }, 'email'),
  };
}
