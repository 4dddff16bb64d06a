import { figuresOf, hasNullValue } from './figures';

const summary = {
  totalMktVal: 100,
  totalMF: 0,
  mfPercentage: 0,
  totalEquity: 60,
  equityPercentage: 60,
  totalOther: 40,
  otherPercentage: 40,
  totalMktVal_v1: 70,
  totalEquity_v1: 70,
  equityPercentage_v1: 100,
};

test.each([
  [
    'with its funds, only what the customer holds',
    true,
    100,
    ['common.stocks 60 60%', 'common.bonds_and_others 40 40%'],
  ],
  [
    'without them, always stocks and bonds',
    false,
    70,
    ['common.stocks 70 100%', 'common.bonds_and_others 0 0%'],
  ],
])('%s', (_, withFunds, total, parts) => {
  const figures = figuresOf(summary, withFunds);
  expect(figures.total).toBe(total);
  expect(figures.parts.map(({ label, amount, percentage }) => `${label} ${amount} ${percentage}%`)).toEqual(
    parts,
  );
});

test('the figures are incomplete if the bank doesn’t know one of them', () => {
  expect(hasNullValue({ ...summary, totalMF: 0 })).toBe(false);
  expect(hasNullValue({ ...summary, totalMF: null })).toBe(true);
  expect(hasNullValue()).toBe(true);
});
