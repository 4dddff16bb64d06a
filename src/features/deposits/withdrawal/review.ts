import { errors } from '#/core/errors';
import { flag, number, type Read, type Reader, record, text } from '#/core/records';
import { isRecurring } from '../rules';
import type { DepositHoldingItem } from '../types';

/** Counts by being there, whatever it is. */
const presence: Reader<unknown> = value => value;

const Reason = record({ message: text });

/** Why the bank won't break a deposit, in its own words when it has any. */
export const reasonOf = (error: unknown) => Reason(error)?.message || errors.SomethingWentWrong;

/** What breaking a deposit gives, and how it is confirmed. */
export const DepositLiquidationReview = record({
  /** A way without a reference isn't open: the bank has no number, or no address. */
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
  /** With one the deposit can't be broken. */
  error: presence,
});
export type DepositLiquidationReview = Read<typeof DepositLiquidationReview>;

/** What the customer is told before they agree, and after. */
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
