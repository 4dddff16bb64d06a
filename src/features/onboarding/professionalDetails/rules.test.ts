import { professionalDetailsToSend, startingValues } from './rules';

const known = {
  maritalStatusId: 1,
  spouseName: ' Meena ',
  birthCity: ' Pune ',
  countryId: 91,
  occupationId: 3,
  sourceOfFundsId: 4,
  grossAnnualIncomeId: 5,
  fatherName: ' Ravi ',
  addressTypeId: 2,
};
const types = [{ id: 2, name: 'Business' }];

test('known details are sent back under their other names, without spaces at the ends', () => {
  expect(professionalDetailsToSend(startingValues(known), types)).toEqual({
    maritalStatus: 1,
    spouseName: 'Meena',
    birthCity: 'Pune',
    country: 91,
    occupation: 3,
    sourceOfFunds: 4,
    grossAnnualIncome: 5,
    fatherName: 'Ravi',
    addressTypeId: 2,
    addressType: 'Business',
  });
});

test('a customer who is no longer married has no spouse', () => {
  const form = { ...startingValues(known), maritalStatus: 2 };
  expect(professionalDetailsToSend(form, types).spouseName).toBe('');
});
