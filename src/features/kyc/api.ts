import { decode } from 'html-entities';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import { needed, number, record, text } from '#/core/records';

/** The customer's current KYC status as a code. -1 if the bank has none. */
export async function checkKycStatus({ isOnboarding = true } = {}): Promise<number> {
  const path = `UserManagement/Ekyc/${API_ENDPOINTS.checkEkycStatus}`;
  const options = isOnboarding ? { params: { isOnboarding } } : undefined;
  const reply = await onceRenewed(() => Api.get(path, options));
  return bodyOf(reply, record({ value: number })).value || -1;
}

const KycForm = record({ data: needed(value => text(value) || undefined) });

/** The form to renew a KYC, as HTML for the web view. The bank may encode it, as it does its texts. */
export async function verifyKycStatus(): Promise<string> {
  const reply = await onceRenewed(() => Api.get(`UserManagement/Ekyc/${API_ENDPOINTS.verifyPan}`));
  const { data: form } = bodyOf(reply, KycForm);
  return form.trimStart().startsWith('<') ? form : decode(form);
}

/** Tells the bank that the customer knows that their KYC is complete. False if the bank hasn't accepted it. */
export async function kycCompleted(userId: number): Promise<boolean> {
  const path = `UserManagement/Ekyc/${userId}/${API_ENDPOINTS.kycCompleted}`;
  return bodyOf(await onceRenewed(() => Api.post(path)), record({ count: number })).count === 1;
}
