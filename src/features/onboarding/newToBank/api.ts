import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { onceRenewed } from '#/core/http/onceRenewed';
import type { Id } from '#/core/records';
import { userPath } from '#/core/userPath';
import type { BankAuthPage } from '../shared/openBankAuth';

interface NtbToEtbCheckResult extends BankAuthPage {
  isNTB?: boolean;
}

/** Whether a new customer has opened a savings account in the meantime. */
export async function checkNtbToEtb(userId: number) {
  const path = userPath(userId, API_ENDPOINTS.checkNTBToETB);
  return bodyOf(await onceRenewed(() => Api.get<NtbToEtbCheckResult>(path)));
}

export async function updateContactDetails(userId: number, deviceId: Id | null | undefined, PAN: string) {
  const path = `UserManagement/AppUser/${userId}/${deviceId}/${API_ENDPOINTS.updateContactDetails}`;
  expectDone(await onceRenewed(() => Api.post(path, { PAN })));
}
