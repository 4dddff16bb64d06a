import { calendarOf } from '#/features/systematicPlans/rules';
import { seededCustomers } from './customers.ts';
import { seededPortfolio } from './data/portfolios.ts';
import { groupedBy, positionsOf, shares, sum, totalsOf } from './portfolio.ts';
import { summaryOf } from './services/reporting.ts';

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
  const sips = seededPortfolio(101).plans.filter(({ type }) => type === 1);
  const { days } = calendarOf(summaryOf(sips), new Date());
  expect(new Set(days.map(({ status }) => status))).toEqual(new Set([0, 1, 2, 3, 4]));
  expect(days[4].status).toBe(1);
});
