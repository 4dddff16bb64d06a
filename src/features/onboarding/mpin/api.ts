import { phoneId } from '#/core/cache';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Api } from '#/core/http/Api';
import { bodyOf, expectDone } from '#/core/http/bodyOf';
import { ensureMade } from '#/core/http/ensureMade';
import { onceRenewed } from '#/core/http/onceRenewed';
import { needed, record, text } from '#/core/records';
import type { TokenPair } from '#/core/session/tokens';
import { useStore } from '#/core/store';
import { userPath } from '#/core/userPath';

/**
 * Gives a customer their first MPIN, or a new one in place of one that they forgot. When only the bank's answer is lost, the
 * new one already counts.
 */
export async function setupMpin(userId: number, mpin: string, isReset: boolean): Promise<TokenPair> {
  const { fcmToken } = useStore.getState();
  const deviceUniqueId = await phoneId();
  const path = userPath(userId, isReset ? API_ENDPOINTS.resetMpin : API_ENDPOINTS.setupMpin);
  const body = { mpin, deviceUniqueId, ...(!isReset && fcmToken && { fcmToken }) };
  const setUp = async () => {
    const reply = await onceRenewed(() => Api.post<TokenPair | ''>(path, body));
    expectDone(reply);
    return reply.data || {};
  };
  if (!isReset) return setUp();
  await ensureMade(setUp, () => isMpin(userId, mpin));
  return {};
}

/** Checks the MPIN in use. What comes back allows one change. */
export async function changeMpin(userId: number, mpin: string): Promise<string> {
  const path = userPath(userId, API_ENDPOINTS.verifyMpinforChangingMpin);
  return bodyOf(
    await onceRenewed(() => Api.post(path, { mpin })),
    record({ mpinChangeAuthString: needed(text) }),
  ).mpinChangeAuthString;
}

const isMpin = async (userId: number, mpin: string) => Boolean(await changeMpin(userId, mpin));

/** Whoever is told that nothing has changed would go on with an MPIN that counts no more. */
export async function verifyChangeMpin(userId: number, mpin: string, mpinChangeAuthString: string) {
  const path = userPath(userId, 'resetMpinforChangingMpin');
  const change = async () =>
    expectDone(await onceRenewed(() => Api.post(path, { mpin, mpinChangeAuthString })));
  await ensureMade(change, () => isMpin(userId, mpin));
}
