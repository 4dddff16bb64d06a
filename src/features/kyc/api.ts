import { decode } from 'html-entities';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { number, object, required, string } from '#/core/schema';

/** The customer's current KYC status as a code. -1 if the bank has none. */
export async function checkKycStatus({ isOnboarding = true } = {}, timeout?: number): Promise<number> {
  const path = `UserManagement/Ekyc/${API_ENDPOINTS.checkEkycStatus}`;
  const params = isOnboarding ? { isOnboarding } : undefined;
  const reply = await customerApi.get(path, { params, timeout });
  return parseResponse(reply, object({ value: number })).value || -1;
}

const KycForm = object({ data: required(value => string(value) || undefined) });

/** The form to renew a KYC, as HTML for the web view. The bank may escape it, as it does its texts. */
export async function verifyKycStatus(): Promise<string> {
  const reply = await customerApi.get(`UserManagement/Ekyc/${API_ENDPOINTS.verifyPan}`);
  const { data: form } = parseResponse(reply, KycForm);
  return form.trimStart().startsWith('<') ? form : decode(form);
}

/**
 * Confirms to the bank that the customer's KYC is complete. False if that has changed nothing: the KYC isn't complete
 * yet, or was confirmed before.
 */
export async function kycCompleted(userId: number): Promise<boolean> {
  const path = `UserManagement/Ekyc/${userId}/${API_ENDPOINTS.kycCompleted}`;
  return parseResponse(await customerApi.post(path), object({ count: number })).count === 1;
}
