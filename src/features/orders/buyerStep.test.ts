import { buyerStep, cartAccess } from './buyerStep';

const codes = (table: Record<string, number>) =>
  Object.fromEntries(Object.entries(table).map(([name, value]) => [name, { value }]));

const options = {
  APPUSERSTATUS: codes({ NTBUser: 2, advisoryUser: 5, bankAccountIsReady: 9, userRegistered: 13 }),
  KYCSTATUS: codes({ pending: 1, registered: 2, done: 3, failed: 4 }),
  FATCAREGISTRATIONSTATUS: codes({ done: 3 }),
};

test.each([
  ['registered, all done', 13, 3, 3, 'open'],
  ['registered, KYC only registered', 13, 2, 3, 'open'],
  ['new to the bank', 2, 3, 3, 'savingsAccount'],
  ['an advisory customer', 5, 3, 3, 'advisory'],
  ['FATCA to do, bank account ready', 9, 3, 0, 'professionalDetails'],
  ['FATCA to do, no bank account yet', 7, 3, 0, 'onboarding'],
  ['KYC pending, registered', 13, 1, 3, 'kyc'],
  ['KYC pending, still registering', 7, 1, 3, 'onboarding'],
])('%s', (_, appUserStatus, kycStatus, fatcaRegistrationStatus, access) => {
  const user = { id: 1, appUserStatus, investorDetails: { kycStatus, fatcaRegistrationStatus } };
  expect(cartAccess(user, options)).toBe(access);
});

test('the cart is closed to guests, and while the bank’s codes are unknown', () => {
  expect(cartAccess(null, options)).toBe('unavailable');
  expect(cartAccess({ id: 1, appUserStatus: 13 }, null)).toBe('unavailable');
});

test('a customer who is still opening an account can view the cart, but has to finish that before buying', () => {
  const ready = { kycStatus: 3, fatcaRegistrationStatus: 3 };
  const opening = { id: 1, appUserStatus: 11, investorDetails: ready };
  expect(cartAccess(opening, options)).toBe('open');
  expect(buyerStep(opening, options)).toBe('onboarding');
  expect(buyerStep({ ...opening, appUserStatus: 13 }, options)).toBe('open');
  // Missing code tables must not send anybody to the sign-up.
  expect(buyerStep(opening, null)).toBe('unavailable');
});
