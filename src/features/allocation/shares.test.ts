import { appI18n } from '#/core/i18n/i18n';
import { assetShares, productShares } from './shares';

const { t } = appI18n;

test('sorts assets by size, translates the names it knows, and drops those without a weight', () => {
  const assets = [
    { name: 'DEBT', weight: 30 },
    { name: 'Gold', weight: 8 },
    { name: 'Equity', weight: 59.5 },
    { name: 'Debt', weight: 2.5 },
    { name: 'Others', weight: 0 },
  ];
  expect(assetShares(assets, t)).toEqual([
    { label: 'Equity', value: 59.5 },
    { label: 'Debt', value: 32.5 },
    { label: 'Gold', value: 8 },
  ]);
  expect(assets[0].name).toBe('DEBT');
  expect(assetShares(undefined, t)).toEqual([]);
});

test('sorts products by size, and translates their names', () => {
  const rows = [
    { productName: 'FD', weightPercentage: 37.5 },
    { productName: 'Mutual Funds', weightPercentage: 62.5 },
  ];
  expect(productShares(rows, t)).toEqual([
    { label: 'Mutual Funds', value: 62.5 },
    { label: 'Deposits', value: 37.5 },
  ]);
});
