import { isPassedValueIsNumber, isStringEmpty, matches, notEmptyString } from './checks';

test.each([
  ['a', true],
  [' \t', false],
  ['', false],
  [undefined, false],
  [null, false],
])('whether %j says something', (text, says) => {
  expect([notEmptyString(text), isStringEmpty(text)]).toEqual([says, !says]);
});

test.each([
  [7, true],
  ['007', true],
  ['7.5', false],
  ['', false],
  [null, false],
])('whether %j is a number', (value, is) => expect(isPassedValueIsNumber(value)).toBe(is));

test.each([
  ['Goa', 'goa ', true],
  ['Tamil Nadu', 'Nadu', true],
  ['Tamil Nadu', 'tamilnadu', false],
  ['Goa', ' ', true],
])('whether %j is found by %j', (text, search, is) => expect(matches(text, search)).toBe(is));
