import { diffDateFromCurrent, getCurrentDate, getCurrentMonth, momentDate } from '#/core/dates/dates';
import type { TextKey } from '#/core/i18n/i18n';

const ADULT = 18;
const AGE_LIMIT = 100;

/** The error of a date of birth. Null if it is valid. */
export function birthDateProblem(date: Date): TextKey | null {
  const age = diffDateFromCurrent(date, 'years');
  if (age < ADULT) return 'auth.age_cannot_be_less_than_eighteen';
  return age >= AGE_LIMIT ? 'auth.dob_error_100' : null;
}

export type BirthdayGreetingType = 'birthDay' | 'birthMonth';

/** Whether to congratulate the user: for "1990-12-23" in December, and on the day itself. */
export function birthdayGreeting(date: string): BirthdayGreetingType | null {
  const birth = momentDate(date);
  if (!date || birth.month() !== getCurrentMonth()) return null;
  return birth.date() === getCurrentDate() ? 'birthDay' : 'birthMonth';
}
