import { callsTo, resetAppAndBank } from '#/testing/phone';
import { openSession } from '../../../sandbox/bank';
import { refreshExpiredToken } from '../backend/client';
import type { UserContext } from '../SdkContext';
import { chooseEnvironment } from '../settings/config';
import '../store/store';
import { initializeSDK } from './initializeSDK';
import { closePassbook, openPassbook } from './openPassbook';
import { isUserLoggedIn, saveTokens } from './tokens';

chooseEnvironment('TEST');

async function signOn(context: UserContext, id: number) {
  openPassbook(context);
  const { appAccessToken: authToken, appRefreshToken: refreshToken } = openSession(id);
  await saveTokens({ authToken, refreshToken });
  return authToken;
}

test.each([
  ['number', { mobileNumber: '9000000001' }, { mobileNumber: '9000000002' }],
  ['code', { authCode: 'first' }, { authCode: 'second' }],
])('the last calls of a customer with a %s never use the session of the next', async (_, one, next) => {
  await resetAppAndBank();
  const first = await signOn(one, 101);
  expect(await refreshExpiredToken(first)).toEqual(expect.any(String));
  expect(await isUserLoggedIn()).toBe(true);
  closePassbook();
  expect(await isUserLoggedIn()).toBe(false);
  // The same customer is back, so their old token may be refreshed. A number identifies them even with a new code.
  await signOn({ authCode: 'new', ...one }, 101);
  expect(await refreshExpiredToken(first)).toEqual(expect.any(String));
  closePassbook();
  await signOn(next, 102);
  expect(await refreshExpiredToken(first)).toBeUndefined();
  expect(callsTo('authorize/refresh')).toHaveLength(2);
});

test('the app’s next start deletes the session of a visit that the phone has ended', async () => {
  await signOn({ mobileNumber: '9000000001' }, 101);
  await initializeSDK();
  expect(await isUserLoggedIn()).toBe(false);
});
