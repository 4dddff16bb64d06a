import { advanceClock, now } from '#/core/clock';
import { calendarMonthsUntil, goalUpdateOf, monthsUntilRoundedUp } from './goalForm';

const startAt = (time: string) => advanceClock(Date.parse(time) - now());

test('counts calendar months until a goal’s end, and rounds the time until a picked date up to whole months', () => {
  startAt('2026-01-31T12:00:00+05:30');
  expect(['2026-02-01', '2028-01-30', '2026-01-31', undefined, 'soon'].map(calendarMonthsUntil)).toEqual([
    1, 24, 1, 0, 0,
  ]);
  startAt('2026-09-10T12:00:00+05:30');
  expect([new Date(2026, 9, 11), new Date(2026, 11, 28)].map(monthsUntilRoundedUp)).toEqual([2, 4]);
});

test('a new name doesn’t change the end of a goal; a picked end is sent as a day', () => {
  startAt('2026-09-10T12:00:00+05:30');
  const goal = { id: 7, type: 3, goalCategoryId: 12, endDate: '2031-03-14' };
  const form = { name: 'Home', amount: 5_000_000 };
  const unchanged = { name: 'Home', targetAmount: 5_000_000, expectedCorpus: 5_000_000, type: 3 };
  expect(goalUpdateOf(goal, form)).toEqual({
    ...unchanged,
    goalCategoryId: 12,
    startDate: expect.stringMatching(/^2026-09-10T06:30:00\.\d+Z$/),
    endDate: '2031-03-14',
  });
  expect(goalUpdateOf(goal, { ...form, pickedMonths: 4 }).endDate).toBe('2027-01-10T00:00:00.000Z');
});
