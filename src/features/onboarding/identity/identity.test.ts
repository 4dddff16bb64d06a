import { momentDate } from '#/core/dates/dates';
import { NoResponseError } from '#/core/http/parseResponse';
import { UpdatePanOrDobReply } from './api';
import { identityResultOf, identityResultOfRefusal } from './identityResult';
import { birthDateProblem, birthdayGreeting } from './rules';

const found = (sent: object) => identityResultOf(UpdatePanOrDobReply(sent) ?? {});

const refusal = (systemcode: number, message = 'why') => ({
  statusCode: 412,
  message,
  extra: { systemcode },
});

test.each([
  ['a bank customer', { success: true, redirectUrl: 'x' }, 'bankCustomer'],
  ['a bank customer with an empty field', { success: true, isNTB: null }, 'bankCustomer'],
  ['even "isNTB: false" means new to the bank', { success: true, isNTB: false }, 'newToBank'],
  ['an advisory customer', { success: false, appUserStatus: 5 }, 'blocked'],
  ['a blocked customer who matched', { success: true, appUserStatus: 17, remarks: 'r' }, 'blocked'],
  ['no match, and no status', { success: false, message: 'No' }, 'refused'],
])('%s', (_, sent, kind) => {
  expect(found(sent).kind).toBe(kind);
});

test.each([
  ['write to us', 'write to us'],
  [null, undefined],
])('if a KYC is due, the message contains the reason: %j', (message, remarks) => {
  const sent = { success: false, appUserStatus: 27, remarks: 'not this', message };
  expect(found(sent)).toEqual({ kind: 'blocked', appUserStatus: 27, remarks });
});

test('the reason for a refusal may be in its error', () => {
  const sent = { success: false, message: null, error: { message: 'Another number.' } };
  expect(found(sent)).toEqual({ kind: 'refused', error: 'Another number.' });
});

test.each([
  [refusal(1396), { kind: 'panAadhaar', status: 'NOT_OPERATIVE' }],
  [refusal(1397), { kind: 'panAadhaar', status: 'PENDING' }],
  [refusal(1398), { kind: 'panAadhaar', status: 'NOT_FOUND' }],
  [refusal(1475), { kind: 'blocked', appUserStatus: 1475, remarks: 'why' }],
  [refusal(1528, '{"heading":"h"}'), { kind: 'registrar', missing: { heading: 'h' } }],
  [refusal(1528, '{"missingFieldsDetails":null}'), { kind: 'registrar', missing: {} }],
  [refusal(1528), { kind: 'registrar', missing: { subHeading: 'why' } }],
  [new NoResponseError({ status: 403 }), { kind: 'sessionOver' }],
])('a refusal: %j', (error, result) => {
  expect(identityResultOfRefusal(error)).toEqual(result);
});

const yearsAgo = (years: number, days = 0) => momentDate().subtract(years, 'year').add(days, 'day');

test.each([
  [yearsAgo(18), null],
  [yearsAgo(18, 1), 'auth.age_cannot_be_less_than_eighteen'],
  [yearsAgo(100, 1), null],
  [yearsAgo(100), 'auth.dob_error_100'],
])('born on %s', (date, problem) => {
  expect(birthDateProblem(date.toDate())).toBe(problem);
});

test('customers are congratulated on their birthday, and during that month', () => {
  // That year had a 29 February as well.
  const today = yearsAgo(28);
  const other = today.date(today.date() > 1 ? 1 : 2);
  expect(birthdayGreeting(today.format('YYYY-MM-DD'))).toBe('birthDay');
  expect(birthdayGreeting(other.format('YYYY-MM-DD'))).toBe('birthMonth');
  expect(birthdayGreeting(today.add(40, 'day').format('YYYY-MM-DD'))).toBeNull();
  expect(birthdayGreeting('')).toBeNull();
});
