import { isPassedValueIsNumber, isStringEmpty, notEmptyString } from './checks';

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
