import { type DateValue, momentDate } from '#/core/dates/dates';

/** "Hey, Ananya"; without a name just "Hey". */
export const greetingLine = (greeting: string, name?: string | null) =>
  name ? `${greeting}, ${name}` : greeting;

export const getGreetingEmoji = (isBirthday: boolean) => (isBirthday ? '🎂' : '👋🏼');

/** People born on 29 February are greeted on the 28th in years without that day. */
export function isBirthdayToday(birthDate?: string, today: DateValue = momentDate()): boolean {
  const born = momentDate(birthDate ?? null);
  const date = momentDate(today);
  return (
    born.isValid() &&
    born.month() === date.month() &&
    Math.min(born.date(), date.daysInMonth()) === date.date()
  );
}
