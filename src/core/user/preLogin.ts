import { getDeviceUniqueId } from '../cache';
import { API_ENDPOINTS } from '../http/endpoints';
import { getOptional } from '../http/getOptional';
import { parseResponse } from '../http/parseResponse';
import { array, type Id, withDefault } from '../schema';
import { PreLoginUser } from '../types';

/** What a guest has chosen on this phone. Undefined when it can't be read. */
export async function getPreLogin(deviceId?: Id | null): Promise<PreLoginUser[] | undefined> {
  const uniqueId = await getDeviceUniqueId();
  const path = `UserManagement/PreLoginUser/${API_ENDPOINTS.fetchPreLoginUsers}`;
  try {
    const reply = await getOptional(path, { params: { deviceId }, headers: { uniqueId } });
    return parseResponse(reply, withDefault([], array(PreLoginUser)));
  } catch {
    return undefined;
  }
}
