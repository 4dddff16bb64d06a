import {
  findIsDividableAmount,
  findIsDividableAmountUptoThree,
  findIsDividableUnitUpToThreeDigit,
  formatAmount,
} from './multiples';

test.each([
  [1500, 100, true],
  [1550, 100, false],
  [1549, 100, false],
  [1500.5, 0.5, true],
  [1000.25, 0.01, true],
  [0.3, 0.1, true],
  [1000.123, 0.001, false],
  [1500.5, 1, false],
  [0, 100, true],
  [100, 0, false],
])('₹%d in steps of %d: %s', (amount, step, isMultiple) => {
  expect(findIsDividableAmount(amount, step)).toBe(isMultiple);
});

test.each([
  [10.5, 0.5, true],
  [7, 2, false],
  [10.123, 0.001, true],
  [10.1234, 0.001, false],
  [12.345, 0.005, true],
])('%d units in steps of %d: %s', (units, step, isMultiple) => {
  expect(findIsDividableAmountUptoThree(units, step)).toBe(isMultiple);
});

test.each([
  [1500, 100, true],
  [1550, 100, false],
  [1500.5, 1, false],
  [2.5, 0.5, true],
  [0.3, 0.1, false],
  [1500.0004, 1, true],
  [1, 3, true],
  [2, 3, false],
  [7, 0.0001, true],
  [5000, 0.01, true],
  [0, 100, false],
])('an instalment of %d in steps of %d: %s', (value, step, isMultiple) => {
  expect(findIsDividableUnitUpToThreeDigit(value, step)).toBe(isMultiple);
});

test.each([
  ['₹1,23,456.78', '123456.78'],
  ['1.2.3', '1.23'],
  ['-50', '50'],
  [1500, '1500'],
  ['.', '.'],
  ['', ''],
])('%s is %s', (typed, amount) => {
  expect(formatAmount(typed)).toBe(amount);
});
