import { allocationsOf, splitOf } from './allocation';

const assets = (...rows: [name: string, weight: number][]) =>
  rows.map(([name, weight]) => ({ name, weight }));

test.each([
  [assets(['Equity', 0.7], ['Debt', 0.3]), [70, 30, 0]],
  [assets(['equity', 0.655], ['DEBT', 0.345]), [65, 34, 1]],
  [assets(['Equity', 0.35], ['Equity', 0.3], ['Debt', 0.29]), [65, 29, 6]],
  [assets(['Gold', 1]), [0, 0, 100]],
  [assets(['Equity', 0.8], ['Debt', 0.4]), [80, 40, 0]],
  [[], [0, 0, 0]],
])('%j', (rows, [equity, debt, gold]) => {
  expect(splitOf(rows)).toEqual({ equity, debt, gold });
});

const half = assets(['Equity', 0.5], ['Debt', 0.5]);
const bold = assets(['Equity', 0.9], ['Debt', 0.1]);

test.each([
  ['the same allocation for both', { sip: half, lumpsum: half }, ['common']],
  ['only one kind', { lumpsum: bold }, ['common']],
  ['a different allocation for each', { sip: half, lumpsum: bold }, ['sip', 'lumpsum']],
  ['no allocation', undefined, ['common']],
])('%s', (_, assetDatafromCategory, pies) => {
  expect(Object.keys(allocationsOf([{ assetDatafromCategory }]))).toEqual(pies);
});
