import { advanceClock, now } from '#/core/clock';
import { appI18n } from '#/core/i18n/i18n';
import {
  allowedDays,
  checkIfSameDaySip,
  getBasketTransactionCount,
  getDefaultDateArray,
  getInstalmentCount,
  getTransactionCount,
  lastInstalment,
  nextAvailableDate,
  sameDaySipPossibleCalculation,
  sipCalculateNextDate,
  sipCalculateNextDateForBucket,
  sipCalculateNextDateWithCutoff,
} from './planDates';

/** Sets the phone's clock. */
const at = (time: string) => advanceClock(Date.parse(time) - now());
const CUTOFF = '14:00:00';
const DAYS = ['1', '5', '10', '15', '20', '25'];
const MORNING = '2025-03-10T11:00:00';
const AFTERNOON = '2025-03-10T15:00:00';

test.each([
  [MORNING, CUTOFF, true],
  ['2025-03-10T14:00:00', CUTOFF, false],
  [AFTERNOON, CUTOFF, false],
  [MORNING, '14:00', false],
  [MORNING, '', false],
  [MORNING, undefined, false],
])('at %s, with the cut-off at %s, an order still counts for today: %s', (time, cutoff, isToday) => {
  at(time);
  expect(sameDaySipPossibleCalculation(cutoff)).toBe(isToday);
});

test.each<[string, string, Parameters<typeof nextAvailableDate>, string | undefined]>([
  ['from tomorrow', MORNING, [DAYS], '15th'],
  ['today, before the cut-off', MORNING, [DAYS, '', CUTOFF, true], '10th'],
  ['today, after it', AFTERNOON, [DAYS, undefined, CUTOFF, true], '15th'],
  ['today, a holiday', MORNING, [DAYS, undefined, CUTOFF, false], '15th'],
  ['a choice that is allowed', MORNING, [DAYS, '20th'], '20th'],
  ['a choice that isn’t allowed', MORNING, [DAYS, '21st'], '25th'],
  ['after the last day', '2025-03-27T11:00:00', [DAYS], '1st'],
  ['on the last day of a month', '2025-03-31T11:00:00', [getDefaultDateArray()], '1st'],
  ['days out of order: the first one isn’t earlier', MORNING, [['20', '5', '10'], '12th'], '20th'],
  ['days out of order: the last one is earlier', MORNING, [['5', '20', '10'], '15th'], '5th'],
  ['no days', MORNING, [[]], undefined],
])('proposes the right day: %s', (_, time, order, day) => {
  at(time);
  expect(nextAvailableDate(...order)).toBe(day);
});

const [next, withCutoff, inBasket] = [
  sipCalculateNextDate,
  sipCalculateNextDateWithCutoff,
  sipCalculateNextDateForBucket,
];

test.each([
  [MORNING, () => next(15), '2025-03-15'],
  [MORNING, () => next('10'), '2025-04-10'],
  [MORNING, () => next('5th'), '2025-04-05'],
  ['2025-12-10T11:00:00', () => next(5), '2026-01-05'],
  ['2025-01-31T11:00:00', () => next(28), '2025-02-28'],
  ['2025-02-28T11:00:00', () => next(28), '2025-03-28'],
  [MORNING, () => next(29), 'Invalid Date'],
  [MORNING, () => withCutoff(10, CUTOFF, true), '2025-03-10'],
  [AFTERNOON, () => withCutoff(10, CUTOFF, true), '2025-04-10'],
  [MORNING, () => withCutoff(10, CUTOFF, false), '2025-04-10'],
  [MORNING, () => withCutoff(10, undefined, true), '2025-04-10'],
  [AFTERNOON, () => withCutoff(15, CUTOFF, true), '2025-03-15'],
  [MORNING, () => withCutoff(5, CUTOFF, true), '2025-04-05'],
  [MORNING, () => inBasket('10th', false), '2025-03-10'],
  [MORNING, () => inBasket('10th', true), '2025-04-10'],
])('at %s the first instalment by %s falls on %s', (time, first, date) => {
  at(time);
  expect(first().format('YYYY-MM-DD')).toBe(date);
});

test('twelve instalments end after eleven months', () => {
  expect(lastInstalment('2025-03-15', 12).format('YYYY-MM-DD')).toBe('2026-02-15');
});

test.each([
  ['2030-03-15', [true], 60],
  ['2030-03-15', [undefined, false], 61],
  ['2030-03-01', [true], 60],
  ['2030-03-20', [false, true], 61],
  [undefined, [true], '-'],
])('instalments from 15 March 2025 to %s, flags %j: %s', (end, flags, count) => {
  expect(getBasketTransactionCount(end, '2025-03-15T11:00:00', ...flags)).toBe(count);
});

test('counts instalments up to a date, and tells whether a plan starts today', () => {
  at(MORNING);
  expect(getTransactionCount('2030-03-15', '2025-03-15')).toBe(61);
  expect(['2025-03-10', '2025-03-11', undefined].map(checkIfSameDaySip)).toEqual([true, false, false]);
});

test.each([
  [undefined, 360, 'Until I Stop'],
  [{ goal: { type: 1 } }, 360, 'Until I Stop'],
  [{ goal: { type: 1 } }, 24, 24],
  [{ goal: { type: 3 } }, 360, 'Until I Stop'],
  [{ goal: { type: 3 }, endDateForSip: '2056-12-05' }, 360, 360],
  [{ goal: { type: 3 }, startDateForSip: '2026-12-05', endDateForSip: '2031-12-05' }, 0, 60],
  [{ goal: { type: 99 } }, 360, 360],
])('a plan of %j with %d instalments shows %s', (listItem, transactionCount, shown) => {
  expect(getInstalmentCount({ transactionCount, listItem }, appI18n.t)).toBe(shown);
});

test.each([
  ['1, 28,31', ['1', '28']],
  ['29,30', getDefaultDateArray()],
  ['05, 15', ['5', '15']],
  ['5,25,15', ['5', '15', '25']],
  [undefined, getDefaultDateArray()],
])('reads the days of a setting from "%s"', (dates, days) => {
  expect(allowedDays(dates)).toEqual(days);
});
