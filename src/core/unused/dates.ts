// Functions for dates that nothing in this repository uses. They stay because others know their names.
import type { OpUnitType } from 'dayjs';
import {
  type DateValue,
  formatDateWithCustomFormat,
  momentCustomFormatDate,
  momentDate,
} from '../dates/dates';

export const getEndOfDate = (unit: OpUnitType) => momentDate().endOf(unit);
export const isAfterDate = (a: DateValue, b: DateValue) => momentDate(a).isAfter(momentDate(b));
export const getMonthFromCustomDate = (date: DateValue, format: string) =>
  momentCustomFormatDate(date, format).month();
export const parseDate = (date: DateValue, format: string) => momentCustomFormatDate(date, format).date();
export const convertToISTWithoutFormat = (date: DateValue) => momentDate(date);
export const formatDateWithCustomFormatInIST = formatDateWithCustomFormat;

const ISO_DATE = /^\d{4}-\d{2}-\d{2}(T\d{2}:\d{2}(:\d{2}(\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/;

/** Whether a text is a date that exists in the calendar, with or without a time. */
export const isValidISO_8601Date = (value: string) =>
  ISO_DATE.test(value) &&
  momentCustomFormatDate(value.slice(0, 10), 'YYYY-MM-DD', true).isValid() &&
  momentDate(value).isValid();
