import { cartParams } from '#/bank/cart/api';
import type { CartFilter } from '#/bank/cart/types';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, parseResponse } from '#/core/http/parseResponse';
import { array, type Infer, nullable, number, object, required, string, withDefault } from '#/core/schema';
import type { AccountId } from '#/core/user/account';
import { currentUserPath } from '#/core/user/userPath';

const GroupedFund = object({
  cartItemId: required(number),
  fundName: object({ fullName: string, instrumentId: number, basketId: number }),
  /** The fund house's id, for its logo. */
  serviceProvider: number,
  transactionTypeId: number,
});
export type GroupedFund = Infer<typeof GroupedFund>;

const TransactionGroup = object({
  /** Identifies the code. A group without an address has none. */
  txnRefNo: string,
  /** Says where the code is sent. */
  msg: string,
  /** Null if the fund house doesn't know it. Each group has one of the two. */
  mobileNumber: nullable(string),
  emailId: nullable(string),
  funds: required(array(GroupedFund)),
});
/** Orders that one code confirms. */
export type TransactionGroup = Infer<typeof TransactionGroup>;

const TransactionGroups = object({
  cartId: required(number),
  mobileGroup: required(withDefault([], array(TransactionGroup))),
  emailGroup: required(withDefault([], array(TransactionGroup))),
});
/** The same orders, grouped in two ways: by phone number and by e-mail address. */
export type TransactionGroups = Infer<typeof TransactionGroups>;

export async function fetchTransactionGroups(accountId: AccountId, cartId: number, filter: CartFilter) {
  const path = `OrderExecution/Cart/${accountId}/${cartId}/${API_ENDPOINTS.fetchTransactionGroups}`;
  // The ids identify the items. This service doesn't know the filter for model portfolios.
  const params = cartParams({ ...filter, isModelPortfolio: undefined });
  return parseResponse(await customerApi.get(path, { params }), TransactionGroups);
}

/** Sends the code of a single order: a redemption, switch, STP or SWP. */
export async function generateOTP(cartItemId: number) {
  const path = currentUserPath(API_ENDPOINTS.generateOTPForTransaction);
  expectDone(await customerApi.post(path, { cartItemId }));
}

export async function verifyTransactionOtp(otp: string, cartItemId: number) {
  const path = currentUserPath(API_ENDPOINTS.verifyOTPForTransaction);
  expectDone(await customerApi.post(path, { otp, cartItemId }));
}
