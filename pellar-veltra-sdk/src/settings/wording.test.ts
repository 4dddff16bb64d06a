/*
 * Pins the wording helpers down with examples, and checks `getStringBetween` also through
 * `createCookie`, on a header with several cookies.
 */
import { createCookie } from '../session/createCookie';
import {
  formatDateinDDMMYYYY,
  getStringBetween,
  maskMobileNumber,
  toCamelCase,
  toPascalCase,
} from './wording';

// In the twelve-digit number, the two digits between the first seven and the last three are
// dropped.
test.each([
  ['9000000210', undefined, '*******210'],
  ['9000000210', '+91', '+91*******210'],
  ['919000000210', undefined, '*******210'],
])('%s is masked', (number, prefix, masked) => expect(maskMobileNumber(number, prefix)).toBe(masked));

// 11 to 13 take "th" although they end in 1 to 3.
test.each(['1st', '2nd', '3rd', '4th', '11th', '12th', '13th', '21st', '22nd', '23rd', '31st'])(
  'a date on the %s',
  day =>
    expect(formatDateinDDMMYYYY(`2024-03-${String(Number.parseInt(day, 10)).padStart(2, '0')}`)).toBe(
      `${day} March 2024`,
    ),
);

test.each([
  ['SAVINGS', 'Savings'],
  ['TERM_DEPOSIT', 'TermDeposit'],
  ['fixed  (new)-one', 'FixedNewOne'],
])('%s in words', (code, text) => expect(toPascalCase(code)).toBe(text));

test.each([
  ['savings account', 'SavingsAccount'],
  [' NRE\tdeposit ', 'NREDeposit'],
])('%j in one word', (text, word) => expect(toCamelCase(text)).toBe(word));

// In the second row the start marker occurs again, and stays in the result.
test.each([
  ['a=1; b=2; ', 'b=', '; ', '2'],
  ['a=1=a=2', 'a=', ';', '1=a=2'],
  ['a=1', 'c=', ';', ''],
])('%j between %j and %j', (text, start, end, found) =>
  expect(getStringBetween(text, start, end)).toBe(found),
);

test('each cookie of a header has its own value', () => {
  // A comma, not a semicolon, separates the two cookies.
  const header = 'PSESSID=abc; Path=/consentapi; HttpOnly, PSTKYSRVR=s2; Path=/consentapi';
  const values = ['PSESSID', 'PSTKYSRVR', 'OTHER'].map(name => createCookie(header, name).value);
  expect(values).toEqual(['abc', 's2', '']);
});
