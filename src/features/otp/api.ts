import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { expectDone, expectSuccess, parseResponse } from '#/core/http/parseResponse';
import { defaultToEmpty, type Infer, object, required, string } from '#/core/schema';
import { currentUserPath } from '#/core/user/userPath';

const SentOtp = object({
  mobile: required(object({ mobileNumber: string, otpRefNo: required(string) })),
  /** Without a reference, the bank can't send a code by e-mail. */
  email: object({ emailId: string, otpRefNo: string }),
});
/** The addresses that a code can be sent to. The reference identifies the code. */
export type SentOtp = Infer<typeof SentOtp>;

const Generated = object({ otpRef: required(SentOtp) });
const Verified = object({ otpRefNumber: string });

/** Sends the code that confirms a change. With a reference, the same one is sent again. */
export async function generateOTPFor2FA(otpRefNumber?: string): Promise<SentOtp> {
  const path = currentUserPath(API_ENDPOINTS.generateOTPFor2FA);
  const reply = await customerApi.post(path, otpRefNumber ? { otpRefNumber } : {});
  expectSuccess(reply);
  return parseResponse(reply, Generated).otpRef;
}

/** Checks the code. Returns the reference that the change needs. */
export async function verifyOTPFor2FA(txnOTP: string, otpRefNumber: string): Promise<string | undefined> {
  const path = currentUserPath(API_ENDPOINTS.verifyOTPFor2FA);
  const reply = await customerApi.post(path, { txnOTP, otpRefNumber });
  return parseResponse(reply, Verified).otpRefNumber;
}

const VerifiedTransaction = defaultToEmpty(object({ cartUniqueId: string }));
/** The cart's new version, after a correct code. */
export type VerifiedTransaction = Infer<typeof VerifiedTransaction>;

/** Sends the code that confirms a group of orders. */
export async function generateOTPForTwoFATransaction(txnReferenceNumber: string) {
  const path = currentUserPath(API_ENDPOINTS.generateOTPFor2FATransaction);
  expectDone(await customerApi.post(path, { txnReferenceNumber }));
}

export async function verifyOTPForTwoFATransaction(txnOTP: string, txnReferenceNumber: string) {
  const path = currentUserPath(API_ENDPOINTS.verifyOTPFor2FATransaction);
  const reply = await customerApi.post(path, { txnOTP, txnReferenceNumber });
  return parseResponse(reply, VerifiedTransaction);
}
