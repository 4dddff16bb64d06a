import { phoneId } from './cache';
import { API_ENDPOINTS } from './endpoints';
import { bodyOf } from './http/bodyOf';
import { getIfAny } from './http/getIfAny';
import { absentAs, type Id, list } from './records';
import { PreLoginUser } from './types';

/** What a guest has chosen on this phone. Undefined when it can't be read. */
export async function getPreLogin(deviceId?: Id | null): Promise<PreLoginUser[] | undefined> {
  const uniqueId = await phoneId();
  const path = `UserManagement/PreLoginUser/${API_ENDPOINTS.fetchPreLoginUsers}`;
  try {
    const reply = await getIfAny(path, { params: { deviceId }, headers: { uniqueId } });
    return bodyOf(reply, absentAs([], list(PreLoginUser)));
  } catch {
    return undefined;
  }
}
