import { callsTo, resetAppAndBank } from '#/testing/phone';
import { openSession } from '../../../sandbox/bank';
import { refreshExpiredToken } from '../backend/client';
import type { UserContext } from '../SdkContext';
import { chooseEnvironment } from '../settings/config';
import '../store/store';
import { closePassbook, openPassbook } from './openPassbook';
import { isUserLoggedIn, saveTokens } from './tokens';

chooseEnvironment('TEST');

async function signOn(mobileNumber: string, id: number) {
  openPassbook({ mobileNumber, pan: '' } as UserContext);
  const { appAccessToken: authToken, appRefreshToken: refreshToken } = openSession(id);
  await saveTokens({ authToken, refreshToken });
  return authToken;
}

test('the last calls of one customer are never sent in the session of the next', async () => {
  await resetAppAndBank();
  const first = await signOn('9000000001', 101);
  expect(await refreshExpiredToken(first)).toEqual(expect.any(String));
  expect(await isUserLoggedIn()).toBe(true);
  closePassbook();
  expect(await isUserLoggedIn()).toBe(false);
  // The same customer is back, so their old token may be refreshed.
  await signOn('9000000001', 101);
  expect(await refreshExpiredToken(first)).toEqual(expect.any(String));
  closePassbook();
  await signOn('9000000002', 102);
  expect(await refreshExpiredToken(first)).toBeUndefined();
  expect(callsTo('authorize/refresh')).toHaveLength(2);
});
