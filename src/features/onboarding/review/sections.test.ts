import { foreignResidencies, fundNominees } from './sections';

test('a residency without a country is left out', () => {
  const data = { taxIdentificationNumber2: 'X', countryOfTaxResidency3Name: 'Japan' };
  expect(foreignResidencies({ userProfessionalDetails: { data } })).toEqual([
    { country: 'Japan', type: undefined, number: undefined },
  ]);
  expect(foreignResidencies({})).toEqual([]);
});

test('only nominees of the funds are shown', () => {
  const userNomineeDetails = [{ nomineeName: 'A' }, { nomineeName: 'B', isMfNominee: true }];
  expect(fundNominees({ userNomineeDetails }).map(({ nomineeName }) => nomineeName)).toEqual(['B']);
});
