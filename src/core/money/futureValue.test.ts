import {
  getCategoryAllocationArray,
  getGroupedArrayByAssetName,
  groupByChildRating,
  sortFundManagerBYSinceDate,
} from '../../features/funds/details/fundComposition';
import { compareTwoStrings } from '../validation/checks';
import {
  calculateFutureValue,
  calculateInvestment,
  convertToYears,
  getNonNullValue,
  roundToTwoDecimalPlaces,
} from './futureValue';

test.each([
  [1000, 1, 12, '12809'],
  [5000, 10, 12, '1161695'],
  [1000, 2, 0, '24000'],
])('₹%d a month for %d years at %d%% grows to ₹%s', (amount, years, rate, value) => {
  expect(calculateFutureValue(amount, years, rate)).toBe(value);
});

test.each([
  ['10,00,000', 60, '6', '1338226'],
  ['1,00,000.75', '18', '5', '107593'],
  ['5,00,000', 12, '9', '545000'],
  ['1,00,000', 11, '5', undefined],
  ['0', 60, '5', undefined],
  ['', 60, '5', undefined],
])('a goal of ₹%s in %s months at %s %', (target, months, rate, amount) => {
  expect(calculateInvestment(target, months, rate)).toBe(amount);
});

test('rounds and limits the numbers of the calculator', () => {
  expect([0.5, 1.2, -1].map(fraction => convertToYears(fraction))).toEqual([8, 15, 0]);
  expect([1.005, 2.676].map(roundToTwoDecimalPlaces)).toEqual([1, 2.68]);
  expect(getNonNullValue({ five: null, three: 0, one: 4 }, ['five', 'three', 'one'])).toBe(0);
  expect(getNonNullValue<{ five?: number }>(undefined, ['five'])).toBeNull();
});

test('groups holdings by rating and by kind of asset', () => {
  const holdings = [
    { childRatingName: 'AAA', childAssetName: 'Debt', securityExposure: 10 },
    { childRatingName: 'BBB', childAssetName: 'Cash', securityExposure: 5 },
    { childRatingName: 'AAA', childAssetName: 'Debt', securityExposure: 2.5 },
    { childRatingName: 'SOV', childAssetName: 'Debt' },
  ];
  const ratings = groupByChildRating(holdings).map(group => [group.instrumentCategoryId, group.totalWeight]);
  expect(ratings).toEqual([
    ['A1+', 0],
    ['AAA', 12.5],
    ['SOV', 0],
    ['AA+', 0],
    ['Others', 5],
  ]);
  expect(getGroupedArrayByAssetName(holdings)).toEqual([
    { id: 'Debt', name: 'Debt', weight: 12.5 },
    { id: 'Cash', name: 'Cash', weight: 5 },
  ]);
});

test.each([
  [{ assetId: 5, smallMarketCapPercentage: null }, []],
  [{ assetId: 5 }, ['large', 'mid', 'small', 'cash_and_other']],
  [{ assetId: 4 }, ['giant', 'large', 'mid', 'small', 'tiny', 'cash_and_other']],
])('the market caps of %j', (fund, ids) => {
  expect(getCategoryAllocationArray(fund, key => key).map(row => row.id)).toEqual(ids);
});

test('the latest fund manager comes first, and the bank’s list itself isn’t changed', () => {
  const managers = [{ fundManagerSince: '2019-01-01' }, { fundManagerSince: '2023-06-01' }];
  expect(sortFundManagerBYSinceDate(managers)[0].fundManagerSince).toBe('2023-06-01');
  expect(managers[0].fundManagerSince).toBe('2019-01-01');
});

test.each([
  ['Success', 'success', true],
  [undefined, '', false],
  [undefined, null, true],
])('%s and %s are the same: %s', (a, b, same) => expect(compareTwoStrings(a, b)).toBe(same));
