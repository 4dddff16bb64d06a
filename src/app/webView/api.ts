import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import type { CallBackStatus } from './types';

/** Asks how the bank's authentication came out. The bank takes its time to answer, and may not have settled it then. */
export async function pollCallBackStatus(userId?: number, authCode?: string): Promise<CallBackStatus> {
  const path = `UserManagement/AppUser/${userId}/${API_ENDPOINTS.pollCallBackStatus}`;
  const reply = await Api.post<CallBackStatus>(path, { authCode });
  const outcome = bodyOf(reply);
  if (![true, false, null].includes(outcome.handleCallbackStatus)) throw new NoAnswer(reply);
  return outcome;
}
