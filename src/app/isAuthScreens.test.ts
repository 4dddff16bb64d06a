import { navigationRef } from '#/core/navigation/navigation';
import { setSessionState } from '#/core/session/state';
import { useStore } from '#/core/store';
import { isAuthScreens } from './isAuthScreens';

const REGISTERED = 13;

/** Puts routes on the stack, the last one in front: "landing", "auth/pan". */
function stand(...places: string[]) {
  const routes = places.map(place => ({ name: place.split('/')[0] }));
  const name = places.at(-1)?.split('/').at(-1);
  navigationRef.current = { getRootState: () => ({ routes }), getCurrentRoute: () => ({ name }) } as never;
}

test.each([
  ['identifies themselves on the bank’s page', ['auth/pan', 'web_view'], 3, true],
  ['names nominees for a new account', ['landing', 'auth/nomineeDetails'], 11, true],
  ['reads that the account is open', ['landing', 'auth/SuccessfulScreen'], REGISTERED, true],
  ['types the code for an order', ['landing', 'sell_journey', 'auth/verifyOTP'], REGISTERED, true],
  ['sets another MPIN', ['landing', 'account_postLogin', 'auth/VerifyMpin'], REGISTERED, true],
  ['begins to change the MPIN', ['landing', 'account_postLogin', 'auth/ChangeMPin'], 11, false],
  ['chooses a deposit’s nominee', ['landing', 'fd_journey', 'auth/nomineeDetails'], REGISTERED, false],
  ['reads a web page', ['signInMpin', 'landing', 'web_view'], REGISTERED, false],
])('whether links and tapped notifications wait while a customer %s', (_, places, appUserStatus, waits) => {
  setSessionState('signedIn');
  const globalOptionData = { APPUSERSTATUS: { userRegistered: { value: REGISTERED } } };
  useStore.setState({ user: { id: 1, appUserStatus }, globalOptionData });
  stand(...places);
  expect(isAuthScreens()).toBe(waits);

  setSessionState('locked');
  expect(isAuthScreens()).toBe(true);
});
