import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { userPath } from '#/core/user/userPath';
import { CallBackStatus } from './types';

/** Asks for the outcome of the bank's authentication, which may not be settled yet. */
export async function pollCallBackStatus(userId?: number, authCode?: string) {
  const path = userPath(userId, API_ENDPOINTS.pollCallBackStatus);
  return parseResponse(await customerApi.post(path, { authCode }), CallBackStatus);
}
