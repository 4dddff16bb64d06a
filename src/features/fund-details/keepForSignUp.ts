import { cacheService, localAuthKeys } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import { getPreLogin } from '#/core/preLogin';
import { needed, number, record } from '#/core/records';
import { useStore } from '#/core/store';
import { showErrorToast } from '#/core/toasts';
import type { AddToCartRequest } from '#/features/cart/types';

const SavedChoice = record({ id: needed(number) });

/** Keeps what a guest wants to buy beside their earlier choices on this phone, and lets them sign up. */
export async function keepForSignUp(request: AddToCartRequest) {
  const { deviceInfo, setPreLoginId } = useStore.getState();
  const deviceId = deviceInfo?.deviceId ?? deviceInfo?.id;
  if (!deviceId) return;
  try {
    const records = await getPreLogin(deviceId);
    // Saved without them, the earlier choices would be lost.
    if (!records) throw new Error(errors.SomethingWentWrong);
    const uniqueId = await cacheService.get<string>(localAuthKeys.deviceUniqueId);
    const userData = { ...records[0]?.preLoginUser.userData, MFBuy: request };
    const path = `UserManagement/PreLoginUser/${API_ENDPOINTS.savePreLoginData}`;
    const { id } = bodyOf(await Api.post(path, { deviceId, uniqueId, userData }), SavedChoice);
    setPreLoginId(id);
    navigate('auth', { screen: 'signUp' });
  } catch (error) {
    showErrorToast(error);
  }
}
