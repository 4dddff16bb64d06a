import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import type { CallBackStatus } from './types';

/** Asks how the bank's authentication came out. The bank takes its time to answer. */
export async function pollCallBackStatus(userId?: number, authCode?: string): Promise<CallBackStatus> {
  const path = `UserManagement/AppUser/${userId}/${API_ENDPOINTS.pollCallBackStatus}`;
  return bodyOf(await Api.post(path, { authCode }));
}
