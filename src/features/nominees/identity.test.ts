/*
 * Follows an identity from the bank's record into the form's field and back into the bank's
 * format, and checks which problem is reported on the way. The functions depend only on their
 * arguments, so the tables pass in records, texts or identities and compare the results, without
 * rendering anything.
 */
import {
  AADHAAR_MASK,
  guardianPanProblem,
  type Identity,
  type IdentityDocument,
  identityOf,
  identityProblem,
  identityToSend,
  numberIn,
  residentOf,
  withDocument,
} from './identity';

/**
 * The residency is fixed because neither identityToSend nor identityProblem checks whether the
 * document is offered for it.
 */
const known = (resident_indentity_doc: IdentityDocument, residence_identity: string): Identity => ({
  is_indian_resident: 'NRI',
  resident_indentity_doc,
  residence_identity,
});

// Only an explicit false makes an NRI, so the last record counts as Indian. Its code 1 is a
// passport, which isn't in that list, so no document is chosen and N123 isn't shown.
test.each([
  ['a new nominee', {}, 'INDIAN', 'PAN', ''],
  [
    'a passport',
    { isIndianResident: false, nomineeIdType: 1, nomineeIdNumber: 'N123' },
    'NRI',
    'PASSPORT',
    'N123',
  ],
  [
    'an Aadhaar number',
    { nomineeIdType: 6, nomineeIdNumber: '9876' },
    'INDIAN',
    'AADHAAR',
    `${AADHAAR_MASK}9876`,
  ],
  ['a document that isn’t offered', { nomineeIdType: 1, nomineeIdNumber: 'N123' }, 'INDIAN', undefined, ''],
])('%s shows as it is on record', (_, record, residency, document, number) => {
  expect(identityOf(record)).toEqual({
    is_indian_resident: residency,
    resident_indentity_doc: document,
    residence_identity: number,
  });
});

test('choosing the document on record restores its number, and choosing it again clears the field', () => {
  const record = { nomineeIdType: 3, nomineeIdNumber: 'KRTPR2211K' };
  // The record has code 3 (PAN) and a licence has code 5, so the field starts empty.
  const licence = withDocument(identityOf(record), 'DL', record);
  expect(licence.residence_identity).toBe('');
  const pan = withDocument(licence, 'PAN', record);
  expect(pan.residence_identity).toBe('KRTPR2211K');
  expect(withDocument(pan, 'PAN', record).residence_identity).toBe('');
  // Without a record, the first document offered is the default.
  expect(residentOf('NRI', {}).resident_indentity_doc).toBe('PASSPORT');
});

test('only the last four digits of an Aadhaar number are sent', () => {
  expect(identityToSend(known('AADHAAR', `${AADHAAR_MASK}1234`))).toEqual({
    isIndianResident: false,
    nomineeIdType: 6,
    nomineeIdNumber: '1234',
  });
});

// The mask has no digits, so the pasted text counts 12 and is cut to 9012. The third text lacks
// the mask's final space, so the whole mask is put back.
test.each([
  ['typed', `${AADHAAR_MASK}12`, `${AADHAAR_MASK}12`],
  ['pasted whole', `${AADHAAR_MASK}1234 5678 9012`, `${AADHAAR_MASK}9012`],
  ['deleted with a part of its mask', 'XXXX - XXXX -', AADHAAR_MASK],
])('an Aadhaar number that is %s', (_, text, number) => {
  expect(numberIn('AADHAAR', text)).toBe(number);
});

// Emptiness is checked before the pattern, and a mask alone counts as empty. The last case has the
// investor's PAN as its number, but only a PAN document is compared with the others.
test.each([
  [known('PAN', ''), 'common.errors.forms.required_field'],
  [known('AADHAAR', AADHAAR_MASK), 'common.errors.forms.required_field'],
  [known('AADHAAR', `${AADHAAR_MASK}12`), 'common.errors.forms.invalid_aadhaar_number'],
  [known('PASSPORT', 'N123'), 'common.errors.forms.invalid_passport_number'],
  [known('PAN', 'AAAPA1111A'), 'common.nominee_pan_should_be_diff_from_investor'],
  [known('PAN', 'BBBPB2222B'), 'common.nominee_pan_should_be_diff_from_other_three_nominee'],
  [known('PAN', 'CCCPC3333C'), 'common.nominee_pan_should_be_diff_from_guardian_pan'],
  [known('PAN', 'DDDPD4444D'), undefined],
  [known('DL', 'AAAPA1111A'), undefined],
])('%j: %s', (identity, problem) => {
  const others = { investor: 'AAAPA1111A', nominees: ['BBBPB2222B', undefined], guardian: 'CCCPC3333C' };
  expect(identityProblem(identity, others)).toBe(problem);
});

test.each([
  ['AAAPA1111A', 'common.guardian_pan_should_be_diff_from_investor_pan'],
  ['BBBPB2222B', 'common.nominee_pan_should_be_diff_from_guardian_pan'],
  ['BBBPB2222C', undefined],
])('the guardian’s PAN %s: %s', (pan, problem) => {
  expect(guardianPanProblem(pan, 'AAAPA1111A', 'BBBPB2222B')).toBe(problem);
});
