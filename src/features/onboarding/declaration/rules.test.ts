import {
  declarationToSend,
  initialDeclaration,
  missingOwners,
  otherOwners,
  type TaxResidencyItem,
} from './rules';

const residency = (country: number): TaxResidencyItem => ({
  countryOfTaxResidency: country,
  identificationType: 3,
  taxIdentificationNumber: `TIN-${country}`,
});

test('foreign residencies are numbered from 2, as India is the first', () => {
  const form = {
    ...initialDeclaration(null),
    taxResident: 'Yes' as const,
    residencies: [residency(7), residency(9)],
  };
  expect(declarationToSend(form)).toEqual({
    politicalExposure: 'No',
    taxResident: 'Yes',
    countryOfTaxResidency2: 7,
    identificationType2: 3,
    taxIdentificationNumber2: 'TIN-7',
    countryOfTaxResidency3: 9,
    identificationType3: 3,
    taxIdentificationNumber3: 'TIN-9',
    contactNumberBelongsTo: 1,
    emailBelongsTo: 1,
  });
});

test('the owner of a phone number is preselected, and required', () => {
  const form = initialDeclaration({ id: 1, contactNumberBelongsTo: 3 });
  expect(form).toMatchObject({ contactNumberBelongsTo: 3, emailBelongsTo: 1 });
  expect(missingOwners(form)).toEqual([]);
  expect(missingOwners({ ...form, emailBelongsTo: undefined })).toEqual(['emailBelongsTo']);
});

test('the customer isn’t among the other owners', () => {
  const EMAILCONTACTBELONGSTO = { Self: { value: 1 }, Spouse: { value: 2 } };
  expect(otherOwners({ EMAILCONTACTBELONGSTO })).toEqual([{ value: 2 }]);
  expect(otherOwners(null)).toEqual([]);
});
