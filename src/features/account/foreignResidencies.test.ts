import { foreignResidencies } from './foreignResidencies';

test('a residency without a country is left out', () => {
  const data = {
    taxIdentificationNumber2: 'X',
    countryOfTaxResidency3Name: 'Singapore',
    countryOfTaxResidency4Name: 'Japan',
  };
  expect(foreignResidencies({ userProfessionalDetails: { data } })).toEqual([
    { country: 'Singapore', type: undefined, number: undefined },
    { country: 'Japan', type: undefined, number: undefined },
  ]);
  expect(foreignResidencies({})).toEqual([]);
});
