import { checkKYCStatusForOnboardedUser } from './rules';

const options = {
  APPUSERSTATUS: { userRegistered: { value: 13 } },
  KYCSTATUS: { done: { value: 3 }, registered: { value: 2 }, failed: { value: 4 }, hold: { value: 7 } },
};

const flagsOf = (status: number, appUserStatus = 13) =>
  Object.entries(checkKYCStatusForOnboardedUser({ id: 1, appUserStatus }, status, options))
    .filter(([name, isSet]) => isSet && !name.startsWith('isKYCStatus'))
    .map(([name]) => name);

test.each([
  [3, ['isOnboarded', 'canOnboardWithCurrentKycStatus', 'isOnboardedSuccessfully']],
  [
    2,
    [
      'isOnboarded',
      'canOnboardWithCurrentKycStatus',
      'isKYCNotVerifiedForOnboardedUser',
      'isOnboardedSuccessfully',
      'isKYCNotDoneForOnboardedUser',
    ],
  ],
  [4, ['isOnboarded', 'isKYCNotDoneForOnboardedUser']],
  [7, ['isOnboarded', 'isNavigateToETBRedirection', 'isKYCNotDoneForOnboardedUser']],
])('KYC status %d', (status, flags) => {
  expect(flagsOf(status)).toEqual(flags);
});

test('a customer isn’t onboarded while opening an account, nor without the bank’s codes', () => {
  expect(flagsOf(2, 9)).toEqual(['canOnboardWithCurrentKycStatus']);
  expect(Object.values(checkKYCStatusForOnboardedUser({ id: 1 }, undefined, null))).not.toContain(true);
});
