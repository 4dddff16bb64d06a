import { selectedBaseUrl } from '#/platform/build';
import { cacheService, localAuthKeys } from '../cache';
import { logErrorToCrashlytics } from '../crash';
import { API_ENDPOINTS } from '../endpoints';
import { Api } from '../http/Api';
import { appI18n } from '../i18n';
import { navigate } from '../navigation';
import { useStore } from '../store';
import type { AppUser, LoginTokenResponse } from '../types';
import { RemoveUserData } from './removal';

export const refreshTokenUrl = `UserManagement/AppAccessToken/${API_ENDPOINTS.recreateTokenWithRefreshToken}`;

export const fullRefreshTokenUrl = `${selectedBaseUrl}/${refreshTokenUrl}`;

/** Ends the session: back to the MPIN, or to the home tab for a customer who has none. */
export async function LogoutUser() {
  try {
    const hasMpin = Boolean(await cacheService.get(localAuthKeys.mpinSetup));
    RemoveUserData({ resetBiometric: !hasMpin });
    useStore.setState({ cartListData: [], refreshCount: 0 });
    if (hasMpin) navigate('signInMpin', {});
    else navigate('landing', { screen: 'home' });
  } catch (error) {
    logErrorToCrashlytics(error);
  }
}

/** The signed-in user's record; fails without asking when nobody is signed in. */
export async function fetchUserDetailsByToken() {
  if (!(await cacheService.get(localAuthKeys.token))) throw appI18n.t('common.error.403');
  return Api.get<AppUser>(`/UserManagement/AppUser/${API_ENDPOINTS.fetchUserDetailsByToken}`);
}

export const fetchGlobalOptions = () => Api.get(`MasterData/Meta/${API_ENDPOINTS.fetchGlobalOptions}`);

export interface MpinSignIn {
  mpin: string;
  deviceUniqueId: string;
  fcmToken?: string;
}

export const loginWithMpin = (body: MpinSignIn) =>
  Api.post<LoginTokenResponse>(`/UserManagement/AppUser/${API_ENDPOINTS.loginWithMpinMultiDevice}`, body);
