import { cacheService, localAuthKeys } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { getPreLogin } from '#/core/preLogin';
import { needed, number, record } from '#/core/records';
import { useStore } from '#/core/store';

/** Keeps a guest's profile beside what else they chose on this phone. */
export async function keepGuestProfile(riskProfile: object) {
  const { deviceInfo } = useStore.getState();
  const deviceId = deviceInfo?.deviceId ?? deviceInfo?.id;
  const records = deviceId ? await getPreLogin(deviceId) : undefined;
  // Saved without them, the earlier choices would be lost.
  if (!records) throw new Error(errors.RetryLaterError);
  const uniqueId = await cacheService.get<string>(localAuthKeys.deviceUniqueId);
  const userData = { ...records[0]?.preLoginUser.userData, riskProfile };
  const path = `UserManagement/PreLoginUser/${API_ENDPOINTS.savePreLoginData}`;
  return bodyOf(await Api.post(path, { deviceId, uniqueId, userData }), record({ id: needed(number) })).id;
}
