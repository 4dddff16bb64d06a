import { cacheService, localAuthKeys } from '#/core/cache';
import { checkIsAnniversaryGreetView, matchDates } from './greetingDays';

afterEach(() => jest.useRealTimers());

test.each([
  ['2025-01-14', false],
  ['2025-01-15', true],
  ['2025-01-19', true],
  ['2025-01-20', false],
  ['2026-01-15', false],
])('%s', (day, isGreetingDay) => {
  jest.useFakeTimers({ now: new Date(`${day}T12:00:00`) });
  expect(matchDates()).toBe(isGreetingDay);
});

test('an installation shows the greeting only once', async () => {
  jest.useFakeTimers({ now: new Date('2025-01-15T12:00:00') });
  expect(await checkIsAnniversaryGreetView()).toBe(true);
  await cacheService.set(localAuthKeys.isAppAnniversaryGreeted, true);
  expect(await checkIsAnniversaryGreetView()).toBe(false);
});
