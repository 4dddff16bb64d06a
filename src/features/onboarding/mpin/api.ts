import { phoneId } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { needed, record, text } from '#/core/records';
import type { TokenPair } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { userPath } from '#/core/userPath';

/** Gives a customer their first MPIN, or a new one in place of one that they forgot. */
export async function setupMpin(userId: number, mpin: string, isReset: boolean): Promise<TokenPair> {
  const { fcmToken } = useStore.getState();
  const deviceUniqueId = await phoneId();
  const path = userPath(userId, isReset ? API_ENDPOINTS.resetMpin : API_ENDPOINTS.setupMpin);
  const body = { mpin, deviceUniqueId, ...(!isReset && fcmToken && { fcmToken }) };
  return bodyOf(await Api.post<TokenPair>(path, body));
}

/** Checks the MPIN in use. What comes back allows one change. */
export async function changeMpin(userId: number, mpin: string): Promise<string> {
  const path = userPath(userId, API_ENDPOINTS.verifyMpinforChangingMpin);
  return bodyOf(await Api.post(path, { mpin }), record({ mpinChangeAuthString: needed(text) }))
    .mpinChangeAuthString;
}

export async function verifyChangeMpin(userId: number, mpin: string, mpinChangeAuthString: string) {
  bodyOf(await Api.post(userPath(userId, 'resetMpinforChangingMpin'), { mpin, mpinChangeAuthString }));
}
