const DAY = 24 * 3_600_000;
const UTC_OFFSET = 5.5 * 3_600_000;

/** Days are numbers, counted from 1970. They are India's days, wherever the sandbox runs. */
export const today = () => Math.floor((Date.now() + UTC_OFFSET) / DAY);

/** "2026-12-24" */
export const dayText = (day: number) => new Date(day * DAY).toISOString().slice(0, 10);

/** The day in a string that starts with a date. */
export const dayIn = (text: string) => Date.parse(text.slice(0, 10)) / DAY;

/** "2026-12-24T09:05:00+05:30" */
export const momentText = (day: number, minute: number) =>
  `${dayText(day)}T${String(Math.floor(minute / 60)).padStart(2, '0')}:${String(minute % 60).padStart(2, '0')}:00+05:30`;

/** The exchange is closed on Saturdays and Sundays. */
export const isExchangeOpen = (day: number) => (day + 5) % 7 > 1;

/** The same day, or on a weekend the Friday before. */
export const openDayUntil = (day: number): number => (isExchangeOpen(day) ? day : openDayUntil(day - 1));

/** The first day of the month, this many months ago. */
export function monthStart(monthsAgo = 0): number {
  const now = new Date(today() * DAY);
  return Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - monthsAgo, 1) / DAY;
}

/** 1 to 12 */
export const monthOf = (day: number) => new Date(day * DAY).getUTCMonth() + 1;

/** The days of a month up to today. For a month in the future, those of last year. */
export function daysOfMonth(month: number): number[] {
  const monthsAgo = (monthOf(today()) - month + 12) % 12;
  const first = monthStart(monthsAgo);
  const end = monthsAgo ? monthStart(monthsAgo - 1) : today() + 1;
  return Array.from({ length: end - first }, (_, index) => first + index);
}
