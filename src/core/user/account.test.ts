import type { AppUser } from '../types';
import { canResumeOnboarding, checkUserOnboarded, getAccountID, isOpeningAccount } from './account';

const withAccounts = (...ids: (number | undefined)[]) =>
  ({ id: 1, primaryAccounts: ids.map(id => ({ id })) }) as AppUser;

test.each([
  [withAccounts(11, 12), 12],
  [withAccounts(11, undefined), 'accountIdNotFound'],
  [withAccounts(), 'accountIdNotFound'],
  [null, 'accountIdNotFound'],
])('picks the right account of user %#', (user, account) => expect(getAccountID(user)).toBe(account));

const options = { APPUSERSTATUS: { userRegistered: { value: 13 }, advisoryUser: { value: 5 } } };

test.each([
  ['registered', { id: 1, appUserStatus: 13 }, options, true, false, false],
  ['still registering', { id: 1, appUserStatus: 9 }, options, false, true, true],
  ['an advisory customer', { id: 1, appUserStatus: 5 }, options, false, true, false],
  ['a guest', null, options, false, false, false],
  ['before the code tables have loaded', { id: 1, appUserStatus: 13 }, null, false, false, false],
])('%s', (_, user, tables, isOnboarded, isOpening, canResume) => {
  expect(checkUserOnboarded(user, tables)).toBe(isOnboarded);
  expect(isOpeningAccount(user, tables)).toBe(isOpening);
  expect(canResumeOnboarding(user, tables)).toBe(canResume);
});
