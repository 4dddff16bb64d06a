import { phoneId } from './cache';
import { API_ENDPOINTS } from './endpoints';
import { Api } from './http/Api';
import { bodyOf } from './http/bodyOf';
import { list } from './records';
import { PreLoginUser } from './types';

/** What a guest has chosen on this phone. Undefined when it can't be read. */
export async function getPreLogin(deviceId?: number | null): Promise<PreLoginUser[] | undefined> {
  const uniqueId = await phoneId();
  const path = `UserManagement/PreLoginUser/${API_ENDPOINTS.fetchPreLoginUsers}`;
  try {
    return bodyOf(await Api.get(path, { params: { deviceId }, headers: { uniqueId } }), list(PreLoginUser));
  } catch {
    return undefined;
  }
}
