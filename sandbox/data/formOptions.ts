const numberedFrom = (first: number, ...names: string[]) =>
  names.map((name, index) => ({ id: first + index, name }));

const numbered = (...names: string[]) => numberedFrom(1, ...names);

const valued = (...labels: string[]) =>
  labels.map((label, index) => ({ value: index + 1, label, name: label, isActive: true }));

export const maritalStatuses = valued('Married', 'Single', 'Widowed', 'Divorced');
/** To whom a phone number or an e-mail address can belong. */
export const contactOwners = ['Self', 'Spouse', 'Dependent children', 'Dependent parents', 'Guardian'];

export const genders = valued('Male', 'Female', 'Others');

export const identificationTypes = numbered(
  'PAN',
  'Passport',
  'Tax identification number',
  'Driving licence',
  'Others',
);

/** Deposits allow more relationships than funds. */
export const relationships = {
  deposits: numbered(
    'Spouse',
    'Father',
    'Mother',
    'Son',
    'Daughter',
    'Brother',
    'Sister',
    'Grandson',
    'Granddaughter',
    'Others',
  ),
  funds: numbered('Spouse', 'Father', 'Mother', 'Son', 'Daughter', 'Brother', 'Sister', 'Others'),
};

// No two choices of one form have the same id, so that tests notice if the app mixes them up.

export const addressTypes = numberedFrom(
  101,
  'Residential',
  'Business',
  'Residential or business',
  'Registered office',
);
export const wealthSources = numberedFrom(
  201,
  'Salary',
  'Business income',
  'Ancestral property',
  'Rental income',
  'Prize money',
  'Royalty',
  'Others',
);
export const investorTypes = numbered(
  'Resident individual',
  'Non-resident Indian',
  'Hindu undivided family',
  'Minor',
);
export const occupations = numberedFrom(
  301,
  'Private sector service',
  'Public sector service',
  'Government service',
  'Business',
  'Professional',
  'Agriculturist',
  'Retired',
  'Housewife',
  'Student',
  'Others',
);
export const incomeSlabs = numberedFrom(
  401,
  'Below ₹1 lakh',
  '₹1 to 5 lakh',
  '₹5 to 10 lakh',
  '₹10 to 25 lakh',
  '₹25 lakh to 1 crore',
  'Above ₹1 crore',
);

const reasons = (registrar: string, labels: string[]) =>
  labels.map((label, index) => ({ label, value: `${registrar}${index + 1}` }));

/** The reasons for stopping a plan, by the plan's registrar. The last one asks for the customer's own words. */
export const stopReasons = {
  1: reasons('A', [
    'I need the money elsewhere',
    'I have reached my goal',
    'The fund disappoints me',
    'Another reason',
  ]),
  2: reasons('B', ['My income has changed', 'I want to invest in another fund', 'Something else']),
};
