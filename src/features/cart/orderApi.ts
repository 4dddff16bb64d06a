import { cartParams } from '#/bank/cart/api';
import type { CartFilter } from '#/bank/cart/types';
import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { absentAs, list, needed, number, orNull, type Read, record, text } from '#/core/records';
import { ownPath } from '#/core/userPath';

const GroupedFund = record({
  cartItemId: needed(number),
  fundName: record({ fullName: text, instrumentId: number, basketId: number }),
  /** The fund house's id, for its logo. */
  serviceProvider: number,
  transactionTypeId: number,
});
export type GroupedFund = Read<typeof GroupedFund>;

const TransactionGroup = record({
  /** Identifies the code. A group without an address has none. */
  txnRefNo: text,
  /** Says where the code is sent. */
  msg: text,
  /** Null if the fund house doesn't know it. Each group has one of the two. */
  mobileNumber: orNull(text),
  emailId: orNull(text),
  funds: needed(list(GroupedFund)),
});
/** Orders that one code confirms. */
export type TransactionGroup = Read<typeof TransactionGroup>;

const TransactionGroups = record({
  cartId: needed(number),
  mobileGroup: needed(absentAs([], list(TransactionGroup))),
  emailGroup: needed(absentAs([], list(TransactionGroup))),
});
/** The same orders, grouped in two ways: by phone number and by e-mail address. */
export type TransactionGroups = Read<typeof TransactionGroups>;

export async function fetchTransactionGroups(accountId: AccountId, cartId: number, filter: CartFilter) {
  const path = `OrderExecution/Cart/${accountId}/${cartId}/${API_ENDPOINTS.fetchTransactionGroups}`;
  // The items are named by their ids. Here the bank doesn't know portfolios.
  const params = cartParams({ ...filter, isModelPortfolio: undefined });
  return bodyOf(await Api.get(path, { params }), TransactionGroups);
}

/** Sends the code of a single order: a redemption, switch, STP or SWP. */
export async function generateOTP(cartItemId: number) {
  expectDone(await Api.post(ownPath(API_ENDPOINTS.generateOTPForTransaction), { cartItemId }));
}

export async function verifyTransactionOtp(otp: string, cartItemId: number) {
  const path = ownPath(API_ENDPOINTS.verifyOTPForTransaction);
  expectDone(await onceRenewed(() => Api.post(path, { otp, cartItemId })));
}
