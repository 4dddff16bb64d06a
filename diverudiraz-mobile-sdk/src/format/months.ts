import { now } from '#/core/clock';
import { momentDate } from '#/core/dates/dates';
import type { StringKey } from '../settings/strings';
import { getMonthName } from './dates';

/** The periods that a customer can choose, by index: this month, last month, the last three months. */
export type TimeRange = 0 | 1 | 2;

/**
 * The months of a period, counted from 1. Only one year is sent with them, so each number stands for the latest such
 * month.
 */
export interface MonthFilter {
  year: number;
  months: number[];
}

/** The first day of the month that is `count` months earlier. */
const monthBefore = (time: number, count: number) =>
  momentDate(time).startOf('month').subtract(count, 'month').toDate();

const MONTHS_AGO: Record<TimeRange, number[]> = { 0: [0], 1: [1], 2: [1, 2, 3] };

const monthsOf = (range: TimeRange) => MONTHS_AGO[range].map(count => monthBefore(now(), count));

/** A period, in the form that requests for transactions send. */
export function getSpendAnalyzerMonthNo(range: TimeRange): MonthFilter {
  const months = monthsOf(range);
  return { year: months[0].getFullYear(), months: months.map(month => month.getMonth() + 1) };
}

const keyOf = (month: Date) => `${String(month.getMonth() + 1).padStart(2, '0')}${month.getFullYear()}`;

/** A period, in the form that requests for the portfolio's trend send: "032024". */
export const getPortfolioAnalyserMonthFilterData = (range: TimeRange) => monthsOf(range).map(keyOf);

/** "1 Feb 24 - 29 Feb 24" */
function formatTimeRange(time: number, range: TimeRange): string {
  const monthsAgo = MONTHS_AGO[range];
  const first = monthBefore(time, monthsAgo[monthsAgo.length - 1]);
  const next = monthBefore(time, monthsAgo[0] - 1);
  const last = new Date(next.getFullYear(), next.getMonth(), 0);
  const formatDay = (date: Date) =>
    `${date.getDate()} ${getMonthName(date.getMonth() + 1, true)} ${String(date.getFullYear()).slice(-2)}`;
  return `${formatDay(first)} - ${formatDay(last)}`;
}

export interface TimeRangeOption {
  key: StringKey;
  /** Its first and last day. */
  extraText: string;
}

export const getTransactionTimeRange = (time = now()): TimeRangeOption[] => [
  { key: 'thisMonth', extraText: formatTimeRange(time, 0) },
  { key: 'lastMonth', extraText: formatTimeRange(time, 1) },
  { key: 'monthly', extraText: formatTimeRange(time, 2) },
];
