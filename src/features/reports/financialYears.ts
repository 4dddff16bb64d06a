import type { TFunction } from 'i18next';
import { now } from '#/core/clock';
import { dateFormats } from '#/core/constants';
import { type DateValue, formatDateWithCustomFormat, momentDate } from '#/core/dates/dates';

/** The calendar year in which a date's financial year began, on 1 April. */
export function financialYearOf(date: DateValue = now()): number {
  const day = momentDate(date);
  return day.month() < 3 ? day.year() - 1 : day.year();
}

/** Dates as YYYY-MM-DD. */
export interface Period {
  fromDate: string;
  toDate: string;
}

/** The dates of a financial year. The current one ends today. */
export const periodOfYear = (year: number): Period => ({
  fromDate: `${year}-04-01`,
  toDate:
    year === financialYearOf()
      ? formatDateWithCustomFormat(now(), dateFormats.YYYY_MM_DD)
      : `${year + 1}-03-31`,
});

/** How customers read a financial year: "Current FY (2026-2027)", "Apr 2025 - Mar 2026". */
export const nameOfYear = (year: number, t: TFunction) =>
  year === financialYearOf()
    ? `${t('reports.current_fy')} (${year}-${year + 1})`
    : t('reports.from_year_to_year', { fromYear: year, toYear: year + 1 });
