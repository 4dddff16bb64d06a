import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, NoResponseError, parseResponse } from '#/core/http/parseResponse';
import { verifyRefusal } from '#/core/http/verifyRefusal';
import { boolean, object, required, string } from '#/core/schema';
import type { AccountId } from '#/core/user/account';
import { currentUserPath } from '#/core/user/userPath';
import { fetchDepositDetails } from '../details/queries';
import { isRecurring } from '../rules';
import type { DepositHoldingItem } from '../types';
import { DepositLiquidationReview } from './review';

const depositPath = (accountId: AccountId, deposit: DepositHoldingItem, endpoint: string) =>
  `OrderExecution/DepositDetails/${accountId}/${deposit.serviceProviderAccountId}/${endpoint}`;

const Verification = object({ success: boolean, data: DepositLiquidationReview });

/** Asks how much breaking a deposit would pay out today. Nothing is changed yet. */
export async function verifyLiquidation(accountId: AccountId, deposit: DepositHoldingItem) {
  const endpoint = isRecurring(deposit)
    ? API_ENDPOINTS.verifyRecurringDepositLiquidation
    : API_ENDPOINTS.verifyFixedDepositLiquidation;
  const reply = await customerApi.post(depositPath(accountId, deposit, endpoint));
  const { success, data } = parseResponse(reply, Verification);
  // Without these figures, the customer would agree to something that they don't see.
  if (!success || !(data?.review || data?.error !== undefined)) throw new NoResponseError(reply);
  return data;
}

/**
 * Breaks a deposit. This isn't idempotent, so never retry it automatically: if `classifyError` returns "unknown", the
 * deposit may have been broken.
 */
export async function liquidate(accountId: AccountId, deposit: DepositHoldingItem, reference?: string) {
  const endpoint = isRecurring(deposit) ? API_ENDPOINTS.liquidateRd : API_ENDPOINTS.liquidateTd;
  const body = reference ? { txnReferenceNumber: reference } : {};
  const send = async () =>
    expectDone(await customerApi.post(depositPath(accountId, deposit, endpoint), body));
  await verifyRefusal(send, () => isHeld(accountId, deposit));
}

/** Whether the customer still has this deposit. */
async function isHeld(accountId: AccountId, { serviceProviderAccountId: id }: DepositHoldingItem) {
  const all = await fetchDepositDetails(accountId);
  return all.some(({ serviceProviderAccountId }) => serviceProviderAccountId === id);
}

export async function generateDepositOtp(txnReferenceNumber: string, serviceProviderAccount: string) {
  const body = { txnReferenceNumber, serviceProviderAccount, isDeposit: true };
  const path = currentUserPath(API_ENDPOINTS.generateOTPFor2FATransaction);
  expectDone(await customerApi.post(path, body));
}

const Verified = object({ txnReferenceNumber: required(string) });

/** Confirms the code. Returns the reference that is needed to break the deposit. */
export async function verifyDepositOtp(txnOTP: string, txnReferenceNumber: string) {
  const body = { txnOTP, txnReferenceNumber, isDeposit: true };
  const path = currentUserPath(API_ENDPOINTS.verifyOTPFor2FATransaction);
  const reply = await customerApi.post(path, body);
  return parseResponse(reply, Verified).txnReferenceNumber;
}
