import { isPassedValueIsNumber, isStringEmpty } from '../unused/checks';
import { matches, notEmptyString } from './checks';

test.each([
  ['a', true],
  [' \t', false],
  ['', false],
  [undefined, false],
  [null, false],
])('tells whether %j contains any text', (text, says) => {
  expect([notEmptyString(text), isStringEmpty(text)]).toEqual([says, !says]);
});

test.each([
  [7, true],
  ['007', true],
  ['7.5', false],
  ['', false],
  [null, false],
])('tells whether %j is a number', (value, is) => expect(isPassedValueIsNumber(value)).toBe(is));

test.each([
  ['Goa', 'goa ', true],
  ['Tamil Nadu', 'Nadu', true],
  ['Tamil Nadu', 'tamilnadu', false],
  ['Goa', ' ', true],
])('tells whether %j matches the search %j', (text, search, is) => expect(matches(text, search)).toBe(is));
