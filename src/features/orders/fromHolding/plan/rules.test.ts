import { advanceClock, now } from '#/core/clock';
import { instalmentLimits, proposedSchedule, scheduleParams } from './rules';

const at = (time: string) => advanceClock(Date.parse(`${time}T11:00:00`) - now());
const fund = (setting: object) => ({
  instrumentId: 1,
  mutualFundsSystematicSettings: [{ systematicMethodType: 3, frequency: 4, ...setting }],
});

test.each([
  ['2026-03-12', { dates: '1,10,20' }, '20th', '2026-03-20', '2027-02-20', '12'],
  ['2026-03-25', { dates: '1,10,20' }, '1st', '2026-04-01', '2027-03-01', '12'],
  // A plan never starts today.
  ['2026-03-20', { dates: '20' }, '20th', '2026-04-20', '2027-03-20', '12'],
  ['2026-03-31', { dates: '29,30,31' }, '1st', '2026-04-01', '2027-03-01', '12'],
  ['2026-03-12', { dates: '15', minInstallmentNumber: 6 }, '15th', '2026-03-15', '2026-08-15', '6'],
  ['2026-03-12', { dates: '15', minInstallmentNumber: 1 }, '15th', '2026-03-15', '2026-03-15', '1'],
])('on %s a plan with %j is proposed for the %s', (today, setting, stpDay, first, last, transactionCount) => {
  at(today);
  const schedule = scheduleParams(proposedSchedule(fund(setting), 'swp'));
  expect(schedule).toEqual({
    stpDay,
    startDate: expect.stringContaining(`${first}T00:00:00`),
    endDate: expect.stringContaining(`${last}T00:00:00`),
    transactionCount,
  });
});

test('a scheme without limits of its own has the default ones', () => {
  const named = { minInstallmentAmount: 1000, maxInstallmentAmount: 5000, multiplier: 100 };
  expect(instalmentLimits(fund(named), 'swp')).toEqual({ min: 1000, max: 5000, step: 100 });
  // The settings for withdrawals don't apply to transfers.
  expect(instalmentLimits(fund(named), 'stp')).toEqual({ min: 500, max: 1_000_000_000, step: 1 });
});
