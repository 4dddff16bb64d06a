import type { DayDetails, SystematicDayEntry } from '#/bank/plans/types';
import { calendarOf, convertDateDetailsArrToObj, generateDateRangeNew, getDateStatusType } from './rules';

const TODAY = '2025-03-10';

const plan = (
  orderItemStatus?: number,
  sipDetails: SystematicDayEntry['sipDetails'] = {},
): SystematicDayEntry => ({
  sipDetails: { instrumentFullName: 'Equity Fund', amount: 1000, type: 1, ...sipDetails },
  orderDetails: { orderItemStatus },
});
const paused = (orderItemStatus?: number) => plan(orderItemStatus, { status: 3 });
const thisMonth = { firstExecutionDate: '2025-03-04' };
const lastMonth = { firstExecutionDate: '2025-02-04' };
const nextMonth = { firstExecutionDate: '2025-04-10' };

test.each<
  [string, SystematicDayEntry[], number, type: number, labels: number[], paid: number, upcoming: number]
>([
  ['no plan', [], 5, 0, [], 0, 0],
  ['paid', [plan(3)], 5, 2, [1], 1, 0],
  ['paid, sent and in progress', [plan(3), plan(2), plan(10)], 5, 2, [1, 2, 2], 3, 0],
  ['one paid, one failed', [plan(3), plan(7)], 5, 3, [1, 3], 1, 0],
  ['failed in each way', [4, 5, 6, 7, 8, 9].map(status => plan(status)), 5, 3, [3, 3, 3, 3, 3, 3], 0, 0],
  ['a failed one stays, whatever follows', [plan(4), plan(1)], 5, 3, [3, 0], 0, 1],
  ['pending since an earlier day', [plan(1)], 5, 1, [0], 0, 1],
  ['past, without an order: still due, but not upcoming', [plan()], 5, 1, [0], 0, 0],
  ['past, one without an order, one paid', [plan(), plan(3)], 5, 1, [0, 1], 1, 0],
  ['due today', [plan()], 10, 1, [4], 0, 1],
  ['pending today', [plan(1)], 10, 1, [4], 0, 1],
  ['later this month', [plan()], 20, 1, [0], 0, 1],
  ['paused, later', [paused()], 20, 1, [5], 0, 0],
  ['paid, and one paused', [plan(3), paused()], 5, 2, [1, 5], 1, 0],
  ['one paused, and paid', [paused(), plan(3)], 5, 2, [5, 1], 1, 0],
  ['booked for later', [plan(11)], 20, 1, [6], 0, 1],
  ['booked, begun this month', [plan(11, thisMonth), plan(3)], 5, 2, [6, 1], 1, 0],
  ['booked, begun earlier', [plan(11, lastMonth)], 5, 1, [6], 0, 0],
  ['begins next month, on today’s day', [plan(0, nextMonth)], 10, 1, [0], 0, 0],
  ['booked, begins next month', [plan(11, nextMonth)], 20, 1, [6], 0, 0],
  ['paid, and one that begins next month', [plan(3), plan(0, nextMonth)], 5, 2, [1, 0], 1, 0],
  ['paid, of an unknown kind', [plan(3, { type: undefined })], 5, 2, [1], 1, 0],
])('%s', (_, entries, day, type, labels, paidSipCount, upcomingSipCount) => {
  const result = getDateStatusType(entries, day, TODAY);
  expect(result.type).toBe(type);
  expect(result.funds.map(fund => fund.labelStatusType)).toEqual(labels);
  expect(result.totals).toMatchObject({ paidSipCount, upcomingSipCount, paidSipAmount: paidSipCount * 1000 });
});

test('a goal sees only its own plans', () => {
  const entries = [plan(3, { goalId: 1 }), plan(7, { goalId: 2 })];
  expect(getDateStatusType(entries, 5, TODAY, 1)).toMatchObject({ type: 2, totals: { paidSipCount: 1 } });
  expect(getDateStatusType(entries, 5, TODAY, 3)).toMatchObject({ type: 1, funds: [] });
});

test('the month has 28 days, each with its status, and the totals of all plans', () => {
  const { days, totals } = calendarOf(
    {
      activeCount: 2,
      activeDate: [5, 28],
      pauseDate: [7, 8],
      activeDateDetails: [{ 5: [plan(3)] }, { 28: [plan()] }],
      pauseDateDetails: [{ 7: [paused()] }, { 8: [paused(3)] }, { 5: [paused()] }],
    },
    TODAY,
  );
  expect(days).toHaveLength(28);
  expect(generateDateRangeNew().at(-1)).toEqual({ date: '28', dateType: 0 });
  expect(days.filter(({ status }) => status).map(({ day, status }) => [day, status])).toEqual([
    [5, 2],
    [7, 4],
    [8, 2],
    [28, 1],
  ]);
  expect(days[4].funds).toHaveLength(2);
  expect(totals).toEqual({
    paidSipAmount: 2000,
    paidSipCount: 2,
    failedSipAmount: 0,
    failedSipCount: 0,
    upcomingSipAmount: 1000,
    upcomingSipCount: 1,
  });
});

test('plans on the same day are merged in order', () => {
  const [a, b, c] = [plan(1), plan(2), plan(3)];
  const lists: DayDetails[] = [{ 5: [a] }, { 5: [b], 7: [c] }];
  expect(convertDateDetailsArrToObj(lists)).toEqual({ 5: [a, b], 7: [c] });
  expect(lists[0]).toEqual({ 5: [a] });
});
