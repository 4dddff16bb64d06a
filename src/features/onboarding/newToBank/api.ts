import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { userPath } from '#/core/userPath';
import type { BankAuthPage } from '../shared/openBankAuth';

interface NtbToEtbCheckResult extends BankAuthPage {
  isNTB?: boolean;
}

/** Whether somebody new to the bank has opened a savings account in the meantime. */
export const checkNtbToEtb = async (userId: number) =>
  bodyOf(await Api.get<NtbToEtbCheckResult>(userPath(userId, API_ENDPOINTS.checkNTBToETB)));

export async function updateContactDetails(userId: number, deviceId: number | null | undefined, PAN: string) {
  const path = `UserManagement/AppUser/${userId}/${deviceId}/${API_ENDPOINTS.updateContactDetails}`;
  bodyOf(await Api.post(path, { PAN }));
}
