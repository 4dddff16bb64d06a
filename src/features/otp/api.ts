import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone, NoAnswer } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { flag, needed, type Read, record, text } from '#/core/records';
import { ownPath } from '#/core/userPath';

const SentOtp = record({
  mobile: needed(record({ mobileNumber: text, otpRefNo: needed(text) })),
  /** Without a reference the bank has no address to send a code to. */
  email: record({ emailId: text, otpRefNo: text }),
});
/** Where a code can go, and the reference by which it is known there. */
export type SentOtp = Read<typeof SentOtp>;

const Generated = record({ success: flag, otpRef: SentOtp });
const Verified = record({ otpRefNumber: text });

/** Sends the code that confirms a change. With a known reference it is sent again. */
export async function generateOTPFor2FA(otpRefNumber?: string): Promise<SentOtp> {
  const path = ownPath(API_ENDPOINTS.generateOTPFor2FA);
  const reply = await onceRenewed(() => Api.post(path, otpRefNumber ? { otpRefNumber } : {}));
  const { success, otpRef } = bodyOf(reply, Generated);
  if (!success || !otpRef) throw new NoAnswer(reply);
  return otpRef;
}

/** Gives the reference with which the change may be sent. */
export async function verifyOTPFor2FA(txnOTP: string, otpRefNumber: string): Promise<string | undefined> {
  const path = ownPath(API_ENDPOINTS.verifyOTPFor2FA);
  const reply = await onceRenewed(() => Api.post(path, { txnOTP, otpRefNumber }));
  return bodyOf(reply, Verified).otpRefNumber;
}

const VerifiedTransaction = record({ cartUniqueId: text });
/** The cart as the bank knows it after the code was right. */
export type VerifiedTransaction = Read<typeof VerifiedTransaction>;

/** Sends the code that confirms a group of orders. */
export async function generateOTPForTwoFATransaction(txnReferenceNumber: string) {
  const path = ownPath(API_ENDPOINTS.generateOTPFor2FATransaction);
  expectDone(await onceRenewed(() => Api.post(path, { txnReferenceNumber })));
}

export async function verifyOTPForTwoFATransaction(txnOTP: string, txnReferenceNumber: string) {
  const path = ownPath(API_ENDPOINTS.verifyOTPFor2FATransaction);
  const reply = await onceRenewed(() => Api.post(path, { txnOTP, txnReferenceNumber }));
  return bodyOf(reply, VerifiedTransaction);
}
