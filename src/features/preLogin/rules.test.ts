import { missingStep, serviceProviderNum } from './rules';

const customer = (kycStatus: number, fatcaRegistrationStatus: number, riskProfileId?: number) => ({
  id: 1,
  investorDetails: { kycStatus, fatcaRegistrationStatus },
  primaryAccounts: [{ id: 5, riskProfileId }],
});

const options = { KYCSTATUS: { modified: { value: 9 } } };

test.each([
  ['all done', customer(3, 3, 2), undefined, undefined],
  ['KYC registered counts', customer(2, 3, 2), undefined, undefined],
  ['KYC registered, and being changed', customer(9, 3, 2), undefined, undefined],
  ['KYC registered, FATCA open', customer(2, 1, 2), undefined, 'kyc'],
  ['KYC done, FATCA open', customer(3, 1, 2), undefined, 'professionalDetails'],
  ['KYC open', customer(1, 3, 2), undefined, 'kyc'],
  ['KYC done a moment ago', customer(1, 3, 2), customer(3, 3, 2), undefined],
  ['no risk profile', customer(3, 3), undefined, 'riskProfile'],
  [
    'a risk profile only for an earlier account',
    { ...customer(3, 3), primaryAccounts: [{ id: 5, riskProfileId: 2 }, { id: 6 }] },
    undefined,
    'riskProfile',
  ],
])('%s', (_, stored, fresh, step) => {
  expect(missingStep(stored, fresh ?? stored, null, options)).toBe(step);
});

test('a risk profile chosen as a guest counts', () => {
  expect(missingStep(customer(3, 3), customer(3, 3), { id: 4, name: 'Bold' }, options)).toBeUndefined();
});

const folio = (serviceProviderAccountId: number, existingInvestment: number) => ({
  serviceProviderAccountId,
  existingInvestment,
  serviceProviderAccountNumber: '',
});

test.each([
  [[folio(7, 0), folio(8, 1), folio(9, 0)], 9],
  [[folio(7, 1), folio(8, 2)], 7],
  [[], null],
])('an order uses the last possible folio', (folios, expected) => {
  expect(serviceProviderNum(folios)).toBe(expected);
});
