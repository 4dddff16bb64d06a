import { factSections, fundNominees } from './sections';

test('each detail for the new account has its own label', () => {
  const sections = factSections({
    userBankAccountsDetails: { data: [{ accountNumber: '501', accountType: 'Single' }] },
    userPersonalDetails: {
      metaData: {
        accountOpening: {
          maritalStatus: 'Married',
          spouseName: 'Meena',
          birthCity: 'Pune',
          fatherName: 'Hari',
        },
      },
    },
    userProfessionalDetails: {
      data: {
        country: 'Nepal',
        occupation: 'Doctor',
        sourceOfFunds: 'Salary',
        addressType: 'Business',
        countryOfTaxResidency: 'India',
        politicalExposure: 'No',
      },
    },
  });
  const facts = sections.flatMap(section => section.facts);
  expect(Object.fromEntries(facts.map(({ label, value }) => [label, value]))).toEqual({
    'auth.account_number': '501',
    'common.holding_type': 'Single',
    'common.marital_status': 'Married',
    'common.spouse_s_name': 'Meena',
    'common.city_of_birth': 'Pune',
    'common.country_of_birth': 'Nepal',
    'common.occupations': 'Doctor',
    'common.sourceOfFund': 'Salary',
    'common.father_name': 'Hari',
    'kyc.address_type': 'Business',
    'common.country_tax_residency': 'India',
    'common.politically_exposed': 'No',
  });
});

test('only nominees of the funds are shown', () => {
  const userNomineeDetails = [{ nomineeName: 'A' }, { nomineeName: 'B', isMfNominee: true }];
  expect(fundNominees({ userNomineeDetails }).map(({ nomineeName }) => nomineeName)).toEqual(['B']);
});
