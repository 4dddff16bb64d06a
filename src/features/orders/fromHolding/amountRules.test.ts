import { AMOUNT_RULES, amountProblem, decimalAmountAfter, fullAmountOf } from './amountRules';

const limits = { min: 1000, max: 10_000, step: 100 };
const held = (sellableQuantity: number, currentPricePerUnit: number) => ({
  sellableQuantity,
  currentPricePerUnit,
});

const tooMuch = 'common.error_max_unit_and_amount';
const notTaken = 'diy.minimumMultiplesPerInstalment';

test.each([
  ['5,000', 'once', held(50, 100), undefined],
  ['5000.01', 'once', held(50, 100), tooMuch],
  ['900', 'once', held(50, 100), notTaken],
  ['1050', 'once', held(50, 100), notTaken],
  ['', 'once', held(50, 100), notTaken],
  ['.', 'once', held(50, 100), notTaken],
  ['10001', 'once', held(500, 100), tooMuch],
  ['1050', 'all', held(10.5, 100), undefined],
  ['900', 'all', held(9, 100), notTaken],
  // Without rounding, three units at ₹12.34 would be ₹37.0199….
  ['37.02', 'all', held(3, 12.34), notTaken],
  ['37.03', 'all', held(3, 12.34), tooMuch],
  // The instalments of a plan are compared with the rounded value.
  ['1234.57', 'withdrawal', held(1, 1234.566), notTaken],
  ['1234.58', 'withdrawal', held(1, 1234.566), tooMuch],
  ['1000', 'transfer', held(50, 100), undefined],
  ['1000.5', 'transfer', held(50, 100), notTaken],
] as const)('₹%s (%s) of %j: %s', (typed, rule, holding, problem) => {
  expect(amountProblem(typed, limits, holding, AMOUNT_RULES[rule])?.key).toBe(problem);
});

test('the full amount never exceeds the holding', () => {
  expect(fullAmountOf(held(3, 12.34))).toEqual({ amount: '37.02', unit: '3' });
  expect(fullAmountOf(held(10.5678, 99.99))).toEqual({ amount: '1056.67', unit: '10.567' });
  expect(fullAmountOf(held(1, 12.346))).toEqual({ amount: '12.34', unit: '1' });
  expect(fullAmountOf({})).toEqual({ amount: '0', unit: '0' });
});

test.each([
  ['2,500.50', '2500.50'],
  ['2500.', '2500.'],
  ['', ''],
  ['₹ 1,00,00,000', '10000000'],
  ['Rs. 5,000/-', '5000'],
  // Not accepted: the field keeps its value.
  ['2500.505', '7'],
  ['2 lakh', '7'],
  // If it were cut to the field's length, it would be a tenth of the amount.
  ['₹ 1,00,00,000.00', '7'],
  ['2.5.0', '7'],
])('typing "%s" leaves "%s"', (typed, amount) => {
  expect(decimalAmountAfter(typed, '7')).toBe(amount);
});

test('a pasted amount with a decimal comma isn’t accepted, even if it has the same digits as before', () => {
  expect(decimalAmountAfter('2,55', '25.5')).toBe('25.5');
});
