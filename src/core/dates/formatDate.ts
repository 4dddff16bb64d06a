import { now } from '../clock';
import { dateFormats } from '../constants';
import { appI18n } from '../i18n/i18n';
import {
  changeDate,
  type DateValue,
  formatDateWithCustomFormat,
  formatDateWithCustomMomentFormat,
  momentDate,
} from './dates';

/** The app's usual date format: "05 Mar 2026". */
export const formatDate = (date: DateValue) => formatDateWithCustomFormat(date, dateFormats.DDMMMYYYY_SPACE);

/** "05 Mar 2026, 4:30 PM" */
export const getCurrentDateTime = (time = now()) =>
  momentDate(time).format(`${dateFormats.DDMMMYYYY_SPACE}, h:mm A`);

/** The year in which a goal ends. */
export const formatDateYear = (date: DateValue) => formatDateWithCustomFormat(date, dateFormats.YYYY);

/** The month that is this many months away: "Mar 2031". */
export const formatDateByAddingMonths = (months: number) =>
  changeDate(months, 'month').format(dateFormats.MMMYYYY_SPACE);

/** A day of the month as "15th", a whole date as "15th March 2026". */
export const formatDateOrdinal = (date: DateValue) =>
  /^\d{1,2}(st|nd|rd|th)?$/.test(String(date))
    ? formatDateWithCustomMomentFormat(date, dateFormats.DO, dateFormats.DO)
    : formatDateWithCustomFormat(date, dateFormats.DOMMMMYYYY_SPACE);

/** The ordinal suffix of a day of the month: 1st, 2nd, 3rd, 4th. */
export function dateSuffix(day: number): string {
  const isTeen = day >= 11 && day <= 13;
  return (!isTeen && ['', 'st', 'nd', 'rd'][day % 10]) || 'th';
}

const partOfDate = (group: number) => (date?: string) =>
  /^(\d+)([a-z]*)(?: +(\S+))?(?: +(\d+))?/i.exec(date ?? '')?.[group] || undefined;

// The parts of "5th March 2025", for notices that show them in different sizes.
export const getDayFromDate = partOfDate(1);
export const getOrdinals = partOfDate(2);
export const getMonthFromDate = partOfDate(3);
export const getYearFromDate = partOfDate(4);

/** "2 Years 3 Months", in the customer's language. */
export function getYearAndMonthString(months: number): string {
  const { t } = appI18n;
  const years = Math.floor(months / 12);
  const rest = months % 12;
  const parts = [
    years > 0 && `${years} ${years === 1 ? t('auth.year') : t('common.years')}`,
    rest > 0 && `${rest} ${rest === 1 ? t('auth.month') : t('common.months')}`,
  ];
  return parts.filter(Boolean).join(' ');
}
