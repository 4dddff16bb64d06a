import { now } from '#/core/clock';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import type { DocumentTimestamp, FCServerStatus } from '#/core/types';

export const millisecondsOf = ({ seconds, nanoseconds = 0 }: DocumentTimestamp) =>
  seconds * 1000 + Math.floor(nanoseconds / 1_000_000);

type UpgradeWindow = Pick<FCServerStatus, 'startTime' | 'endTime'>;

/** Whether a moment, by default now, lies within a maintenance window. */
export const diffBetweenFirebaseTimestamp = ({ startTime, endTime }: UpgradeWindow, moment = now()) =>
  Boolean(startTime && endTime && millisecondsOf(startTime) <= moment && moment <= millisecondsOf(endTime));

/** In the customer's own time zone. */
const timeOf = (time?: number | Date) =>
  formatDateWithCustomFormat(time && new Date(time), 'h:mm A, dddd, Do MMM YYYY');

/** The start and the end of a maintenance window in words: "3:00 AM, Saturday, 13th Jul 2024". */
export const convertDatetimeHoursADayMontYears = (start?: number | Date, end?: number | Date) => ({
  startDataTime: timeOf(start),
  endDataTime: timeOf(end),
});
