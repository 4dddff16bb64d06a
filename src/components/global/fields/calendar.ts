import { dateFormats } from '#/core/constants';
import { type DateValue, momentCustomFormatDate } from '#/core/dates/dates';

export interface DateLimits {
  minimumDate?: Date;
  maximumDate?: Date;
}

/** The formats in which fields store a date. `new Date` would read 05/11 as the 11th of May. */
const STORED_FORMATS = [
  dateFormats.DDMMYYYY_SLASH,
  dateFormats.DDMMMYYYY_DASH,
  dateFormats.DDMMMYYYY_SPACE,
  dateFormats.YYYY_MM_DD,
];

/** Parses a field's value, which may be a date or a string. Returns undefined if there is no valid date. */
export function parseFieldDate(value: DateValue): Date | undefined {
  const padded = typeof value === 'string' ? value.replace(/\b\d\b/g, '0$&') : value;
  const dates = STORED_FORMATS.map(format => momentCustomFormatDate(padded, format, true));
  return dates.find(date => date.isValid())?.toDate();
}

export function clampDate(date: Date, { minimumDate, maximumDate }: DateLimits): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}

/** The range of years if there is no limit. */
const FIRST_YEAR = 1900;
const YEARS_AHEAD = 100;

const range = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

const daysIn = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

/** The choices on each wheel, given the other two. Months count from 0. */
export function dateChoices(date: Date, { minimumDate, maximumDate }: DateLimits, today: Date) {
  const [year, month] = [date.getFullYear(), date.getMonth()];
  const firstYear = minimumDate?.getFullYear() ?? FIRST_YEAR;
  const lastYear = maximumDate?.getFullYear() ?? today.getFullYear() + YEARS_AHEAD;
  const firstMonth = year === firstYear ? (minimumDate?.getMonth() ?? 0) : 0;
  const lastMonth = year === lastYear ? (maximumDate?.getMonth() ?? 11) : 11;
  const isFirst = minimumDate && year === firstYear && month === firstMonth;
  const isLast = maximumDate && year === lastYear && month === lastMonth;
  return {
    years: range(firstYear, lastYear),
    months: range(firstMonth, lastMonth),
    days: range(isFirst ? minimumDate.getDate() : 1, isLast ? maximumDate.getDate() : daysIn(year, month)),
  };
}

/** Changes one part of a date. In a shorter month, the 31st becomes the last day. */
export function changeDatePart(date: Date, part: { year?: number; month?: number; day?: number }): Date {
  const { year = date.getFullYear(), month = date.getMonth(), day = date.getDate() } = part;
  return new Date(year, month, Math.min(day, daysIn(year, month)));
}

/** Browsers know the names of months in all our languages except this one. */
const PUNJABI_MONTHS = 'ਜਨਵਰੀ ਫਰਵਰੀ ਮਾਰਚ ਅਪ੍ਰੈਲ ਮਈ ਜੂਨ ਜੁਲਾਈ ਅਗਸਤ ਸਤੰਬਰ ਅਕਤੂਬਰ ਨਵੰਬਰ ਦਸੰਬਰ'.split(' ');

/** The names of the twelve months in a language. */
export function monthNamesIn(language: string): string[] {
  if (language === 'pa') return PUNJABI_MONTHS;
  const name = new Intl.DateTimeFormat(language, { month: 'long' });
  return Array.from({ length: 12 }, (_, month) => name.format(new Date(2000, month)));
}
