import { cacheService, localAuthKeys } from '../cache';
import { useStore } from '../store';
import { setSignedInUser } from './customer';
import { cancelSignIn, RemoveUserData } from './removal';
import { type SessionState, sessionState, setSessionState } from './state';

const kept = { appLang: 'hi', deepLinkStatus: { isLogin: true, page: 'set_goals' } };

test.each<[string, SessionState, () => unknown, preLoginGoal: boolean, forgotMpin: boolean | null]>([
  ['a logout', 'signedIn', RemoveUserData, false, null],
  ['a sign-in that fails at the lock', 'locked', cancelSignIn, false, null],
  ['another customer at the lock', 'locked', () => setSignedInUser({ id: 2 }), false, null],
  ['an abandoned sign-up', 'guest', RemoveUserData, true, null],
  ['a sign-in that fails', 'guest', cancelSignIn, true, true],
])('what %s leaves in the store', async (_, state, leave, preLoginGoal, forgotMpin) => {
  setSessionState(state);
  const euinValidatedObj = { rmReferralCode: 'secret', isEUINValid: true };
  const ofCustomer = { cartListData: [{ secret: 1 }], euinValidatedObj, bosCode: 'secret' };
  const begun = { preLoginGoal: true, preLoginId: 7, forgotMpin: true, verifyingExistingUser: true };
  useStore.setState({ user: { id: 1 }, ...begun, ...kept, ...ofCustomer });
  await leave();
  const preLoginId = preLoginGoal ? 7 : null;
  const left = { ...kept, preLoginGoal, preLoginId, forgotMpin, verifyingExistingUser: false };
  expect(useStore.getState()).toMatchObject(left);
  expect(JSON.stringify(useStore.getState())).not.toContain('secret');
  expect(useStore.getState().user?.id).not.toBe(1);
  expect(sessionState()).toBe('guest');
});

test.each([
  ['stays if they had chosen it before', [], { id: 3 }],
  ['is removed if it belongs to their account', [{ id: 5001 }], null],
])('the risk profile of a guest who gives up a sign-up %s', async (_, primaryAccounts, left) => {
  useStore.setState({ user: { id: 1, primaryAccounts }, savedRiskProfile: { id: 3 } });
  await cancelSignIn();
  expect(useStore.getState().savedRiskProfile).toEqual(left);
});

test('a phone that gets another customer forgets the name and the biometrics of the last one', async () => {
  useStore.setState({ isBiometricsEnabled: true, biometricToken: 'of the last' });
  await cacheService.set(localAuthKeys.shortName, 'Ananya');
  // An MPIN reset has stored it, too. The sign-in page would prefer it to the next customer's.
  await cacheService.set(localAuthKeys.user_name, 'Ananya');
  await RemoveUserData({ isFromOTP: true });
  expect(useStore.getState().biometricToken).toBeNull();
  expect(await cacheService.get(localAuthKeys.shortName)).toBeNull();
  expect(await cacheService.get(localAuthKeys.user_name)).toBeNull();
});
