import { calendarOf } from '#/features/systematicPlans/rules';
import { seededCustomers } from '../customers.ts';
import { seededPortfolio } from '../data/portfolios.ts';
import { summaryOf } from '../services/reporting/dashboard.ts';
import { shares, sum } from './figures.ts';
import { groupedBy, positionsOf, totalsOf } from './positions.ts';

const withHoldings = seededCustomers().filter(({ hasHoldings }) => hasHoldings);

test.each(withHoldings)('the figures of $key add up, however they are grouped', ({ id }) => {
  const positions = positionsOf(id);
  const { totalCurrentValue } = totalsOf(positions);
  for (const fields of [['productId'], ['instrumentId'], ['goalId'], ['serviceProviderAccountId']] as const) {
    const rows = groupedBy([...fields], positions);
    expect(sum(rows.map(row => row.totalCurrentValue ?? 0))).toBe(totalCurrentValue);
    expect(sum(rows.map(row => row.weightPercentage ?? 0))).toBe(100);
  }
});

test('what rounding leaves goes to the largest share', () => {
  expect(shares([1, 1, 1])).toEqual([33.34, 33.33, 33.33]);
  expect(shares([0, 0])).toEqual([0, 0]);
});

// On the first and on the last days of a month there is no past or no future to show.
test.each([3, 5, 6, 15, 26, 27])('on the %dth FULL has a plan in every state', date => {
  jest.useFakeTimers({ now: new Date(2027, 2, date, 12) });
  const { plans, orders } = seededPortfolio(101);
  const sips = plans.filter(({ type }) => type === 1);
  const { days } = calendarOf(summaryOf(sips, orders), new Date());
  expect(new Set(days.map(({ status }) => status))).toEqual(new Set([0, 1, 2, 3, 4]));
  expect(days[4].status).toBe(1);
});
