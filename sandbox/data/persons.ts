/** Personal details of a customer, besides their account. */
interface Person {
  maritalStatusLabel?: string;
  fatherName?: string;
  motherName?: string;
  spouseName?: string;
  work?: Record<string, string>;
}

/** Where the bank’s customers live. */
export const home = {
  addressLine1: '221, 80 Feet Road',
  addressLine2: '4th Block',
  addressLine3: 'Koramangala',
  city: 'Bengaluru',
  state: 'Karnataka',
  country: 'India',
  pincode: '560034',
};

/** By the customer's key. For all others, the bank has what they entered during the sign-up. */
export const persons: Record<string, Person> = {
  FULL: {
    maritalStatusLabel: 'MARRIED',
    fatherName: 'Balakrishnan Raghunathan',
    motherName: 'Savitri Raghunathan',
    spouseName: 'Karthik Raghunathan',
    work: {
      occupation: 'Private sector service',
      sourceOfFunds: 'Salary',
      grossAnnualIncome: '10 - 25 lakh',
      countryOfTaxResidency: 'India',
      countryOfTaxResidency3Name: 'Singapore',
      identificationType3Name: 'Tax identification number',
      taxIdentificationNumber3: 'S1234567D',
    },
  },
};
