import { errors } from '#/core/errors';
import { flag, number, type Read, type Reader, record, text } from '#/core/records';
import { isRecurring } from '../rules';
import type { DepositHoldingItem } from '../types';

/** Only matters whether the field is there, not what it holds. */
const presence: Reader<unknown> = value => value;

const Reason = record({ message: text });

/** The bank's reason why a deposit can't be broken, or a general message. */
export const reasonOf = (error: unknown) => Reason(error)?.message || errors.SomethingWentWrong;

/** The payout of a broken deposit, and how the customer confirms it. */
export const DepositLiquidationReview = record({
  /** Without a reference, the bank has no phone number or no e-mail address for the code. */
  txnRef: record({
    mobile: record({ mobileNumber: text, txnRefNo: text }),
    email: record({ emailId: text, txnRefNo: text }),
  }),
  /** False: no code is needed. */
  deposit2FAEnabled: flag,
  /** The first six are of a fixed deposit, the others of a recurring one. */
  review: record({
    totRedeemAmt: number,
    penalty: number,
    codAcctNoBenef: text,
    fdInterestRate: number,
    totInterest: number,
    name: text,
    amtCredited: number,
    amtPenalty: number,
    accountNumber: text,
    rateInterest: number,
    interestAmount: number,
  }),
  confirmation: record({ totRedeemAmt: number, codAcctNoBenef: text }),
  /** If set, the deposit can't be broken. */
  error: presence,
});
export type DepositLiquidationReview = Read<typeof DepositLiquidationReview>;

/** The figures that the customer sees, before they agree and after. */
export function figuresOf(
  deposit: DepositHoldingItem,
  { review = {}, confirmation = {} }: DepositLiquidationReview,
) {
  return isRecurring(deposit)
    ? {
        amount: review.amtCredited,
        penalty: review.amtPenalty,
        account: review.accountNumber,
        holder: review.name,
        rate: review.rateInterest,
        interest: review.interestAmount,
        credited: { amount: review.amtCredited, account: review.accountNumber },
      }
    : {
        amount: review.totRedeemAmt,
        penalty: review.penalty,
        account: review.codAcctNoBenef,
        holder: review.name,
        rate: review.fdInterestRate,
        interest: review.totInterest,
        credited: { amount: confirmation.totRedeemAmt, account: confirmation.codAcctNoBenef },
      };
}
