import { errors } from '#/core/errors';
import { readableMessage } from '#/core/http/outcome';
import { boolean, type Infer, number, object, type Parser, string } from '#/core/schema';
import { isRecurring } from '../rules';
import type { DepositHoldingItem } from '../types';

/** Accepts any value: it only matters whether the field is there. */
const anyValue: Parser<unknown> = value => value;

/** The bank's reason why a deposit can't be broken, or a general message. */
export const reasonOf = (error: unknown) => readableMessage(error) || errors.SomethingWentWrong;

/** The payout of a broken deposit, and how the customer confirms it. */
export const DepositLiquidationReview = object({
  /** Without a reference, the bank has no phone number or no e-mail address for the code. */
  txnRef: object({
    mobile: object({ mobileNumber: string, txnRefNo: string }),
    email: object({ emailId: string, txnRefNo: string }),
  }),
  /** False: no code is needed. */
  deposit2FAEnabled: boolean,
  /** The first six are of a fixed deposit, the others of a recurring one. */
  review: object({
    totRedeemAmt: number,
    penalty: number,
    codAcctNoBenef: string,
    fdInterestRate: number,
    totInterest: number,
    name: string,
    amtCredited: number,
    amtPenalty: number,
    accountNumber: string,
    rateInterest: number,
    interestAmount: number,
  }),
  confirmation: object({ totRedeemAmt: number, codAcctNoBenef: string }),
  /** If set, the deposit can't be broken. */
  error: anyValue,
});
export type DepositLiquidationReview = Infer<typeof DepositLiquidationReview>;

/** The figures that the customer sees, before they agree and after. */
export function payoutFiguresOf(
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
