import { advanceClock, now } from '#/core/clock';
import { changeAmount, goalUpdateOf, limitBrokenBy, monthsTo, monthsUntil } from './goalForm';

const startAt = (time: string) => advanceClock(Date.parse(time) - now());

test.each([
  ['12,00,0005', '12,00,000', '1,20,00,005'],
  ['20,00,00,0000', '20,00,00,000', '20,00,00,000'],
  // A goal from before the limit was lowered.
  ['90,00,00,00', '90,00,00,000', '9,00,00,000'],
  ['1,00,000.505', '1,00,000.50', '1,00,000'],
  ['₹ 5 lakh', '', '5'],
  ['', '5', ''],
])('"%s" typed over "%s" gives "%s"', (typed, current, expected) => {
  expect(changeAmount(typed, current)).toBe(expected);
});

test.each([
  ['', 'min'],
  ['99,999', 'min'],
  ['1,00,000', undefined],
  ['20,00,00,000', undefined],
  ['20,00,00,001', 'max'],
  ['2 Years', undefined],
])('"%s" breaks the limit: %s', (amount, expected) => {
  expect(limitBrokenBy(amount)).toBe(expected);
});

test('a target shows the month in which it ends; a picked one counts months that have begun', () => {
  startAt('2026-01-31T12:00:00+05:30');
  expect(['2026-02-01', '2028-01-30', '2026-01-31', undefined, 'soon'].map(monthsUntil)).toEqual([
    1, 24, 1, 0, 0,
  ]);
  startAt('2026-09-10T12:00:00+05:30');
  expect([new Date(2026, 9, 11), new Date(2026, 11, 28)].map(monthsTo)).toEqual([2, 4]);
});

test('a new name leaves the end of a goal where it is; a picked end is sent as a day', () => {
  startAt('2026-09-10T12:00:00+05:30');
  const goal = { id: 7, type: 3, goalCategoryId: 12, endDate: '2031-03-14' };
  const form = { name: 'Home', amount: '50,00,000' };
  const unchanged = { name: 'Home', targetAmount: 5_000_000, expectedCorpus: 5_000_000, type: 3 };
  expect(goalUpdateOf(goal, form)).toEqual({
    ...unchanged,
    goalCategoryId: 12,
    startDate: expect.stringMatching(/^2026-09-10T06:30:00\.\d+Z$/),
    endDate: '2031-03-14',
  });
  expect(goalUpdateOf(goal, { ...form, pickedMonths: 4 }).endDate).toBe('2027-01-10T00:00:00.000Z');
});
