import { getDeviceUniqueId } from '../cache';
import { customerApi } from '../http/customerApi';
import { API_ENDPOINTS } from '../http/endpoints';
import { userPath } from '../user/userPath';

/** Logs the customer out of this phone at the bank. */
export async function UserLogout(userId: number) {
  const deviceUniqueId = await getDeviceUniqueId();
  return customerApi.post(userPath(userId, API_ENDPOINTS.logout), { deviceUniqueId });
}
