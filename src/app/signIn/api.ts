import { phoneId } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { loginWithMpin } from '#/core/session/session';
import { useStore } from '#/core/store';
import type { LoginTokenResponse } from '#/core/types';

export interface BiometricSignIn {
  biometricSignature: string;
  deviceUniqueId: string;
  fcmToken?: string;
}

/** What each sign-in tells the bank about this phone. */
async function thisPhone() {
  const { fcmToken } = useStore.getState();
  const deviceUniqueId = (await phoneId()) ?? '';
  return { deviceUniqueId, ...(fcmToken && { fcmToken }) };
}

/** A sign-in needs both tokens. Without them it has failed, whatever else the bank says. */
function signedIn(reply: Parameters<typeof bodyOf<LoginTokenResponse>>[0]) {
  const body = bodyOf(reply);
  if (!body.appAccessToken || !body.appRefreshToken) throw new NoAnswer(reply);
  return body;
}

export const signInWithMpin = async (mpin: string) =>
  signedIn(await loginWithMpin({ mpin, ...(await thisPhone()) }));

export async function loginWithBiometric(biometricSignature: string) {
  const path = `UserManagement/AppUser/${API_ENDPOINTS.loginWithBiometric}`;
  const body: BiometricSignIn = { biometricSignature, ...(await thisPhone()) };
  return signedIn(await Api.post<LoginTokenResponse>(path, body));
}
