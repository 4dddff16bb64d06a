import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { userPath } from '#/core/userPath';
import { CallBackStatus } from './types';

/** Asks for the outcome of the bank's authentication. The call takes long, and may still answer that it isn't settled. */
export async function pollCallBackStatus(userId?: number, authCode?: string) {
  const path = userPath(userId, API_ENDPOINTS.pollCallBackStatus);
  return bodyOf(await Api.post(path, { authCode }), CallBackStatus);
}
