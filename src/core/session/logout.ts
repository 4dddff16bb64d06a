import { getDeviceUniqueId } from '../cache';
// biome-ignore lint/style/noRestrictedImports: `signOut` repeats this call by itself.
import { Api } from '../http/Api';
import { API_ENDPOINTS } from '../http/endpoints';
import { userPath } from '../user/userPath';

/** Logs the customer out of this phone at the bank. */
export async function UserLogout(userId: number) {
  const deviceUniqueId = await getDeviceUniqueId();
  return Api.post(userPath(userId, API_ENDPOINTS.logout), { deviceUniqueId });
}
