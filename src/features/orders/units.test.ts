import { unitsAfter, unitsProblem } from './units';

const fund = {
  instrumentId: 1,
  mutualFundsMinRedemptionQuantity: 1,
  mutualFundsMaxRedemptionQuantity: 10,
  mutualFundsRedemptionQuantityMultiplier: 1,
};
const steps = 'diy.minimumMultiplesPerInstalment';

test.each([
  ['2', { sellableQuantity: 5 }, undefined],
  ['2.5', { sellableQuantity: 5 }, steps],
  ['', { sellableQuantity: 5 }, steps],
  ['6', { sellableQuantity: 5.9999 }, 'common.error_max_units'],
  ['1', { sellableQuantity: 0.5 }, 'common.error_max_unit'],
  ['10', { sellableQuantity: 50 }, undefined],
  ['11', { sellableQuantity: 50 }, 'common.error_max_units'],
  ['2', {}, 'common.error_max_units'],
])('"%s" units of %j: %s', (typed, item, key) => {
  expect(unitsProblem(typed, fund, item)?.key).toBe(key);
});

test('a fund without limits takes thousandths', () => {
  expect(unitsProblem('0.001', undefined, { sellableQuantity: 1 })).toBeUndefined();
});

test.each([
  ['2.123', '2.123'],
  ['2.1234', '2.12'],
  ['', ''],
  ['two', '2.12'],
  ['2,5', '2.12'],
  ['2.12,', '2.12'],
])('"%s" typed over 2.12 gives "%s"', (typed, shown) => {
  expect(unitsAfter(typed, '2.12')).toBe(shown);
});

test.each([
  ['10', ['10,', '10.5'], '10.5'],
  ['1500', ['1,500,', '1,500.5'], '1500.5'],
  // The next key arrives before the field shows the app's value for the last one.
  ['10', ['10,', '10,5', '10,55'], '10.55'],
  ['10', ['10,', '10,5', '10,', '10,2'], '10.2'],
  ['10', ['10,', '10,5', '10,5,'], '10.5'],
  ['', ['5 lakh'], ''],
])('an iPhone’s number pad with a comma instead of a point, from %s: %j', (units, texts, typed) => {
  expect(texts.reduce((current, text) => unitsAfter(text, current), units)).toBe(typed);
});
