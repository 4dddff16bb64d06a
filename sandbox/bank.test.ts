import { customerOf, openSession, resetBank, seededCustomer } from './bank.ts';

test('a phone that is still open after a reset doesn’t get into the session of the next customer', () => {
  const { appAccessToken } = openSession(seededCustomer('FULL').id);
  resetBank();
  openSession(seededCustomer('EMPTY').id);
  expect(customerOf(appAccessToken)).toBeUndefined();
});
