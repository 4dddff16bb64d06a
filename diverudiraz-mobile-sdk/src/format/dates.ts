import { now } from '#/core/clock';
import { momentDate } from '#/core/dates/dates';
import type { Strings } from '../settings/strings';

/** Spelled out here, because phones and browsers abbreviate them differently ("Sep", "Sept"). */
const MONTHS = 'January February March April May June July August September October November December'.split(
  ' ',
);

/** Milliseconds, or an ISO string. */
export type Time = number | string | null | undefined;

/** Undefined if the time is missing, invalid, or after the year 9999, which can't be converted back to a text. */
export function dateOf(time: Time): Date | undefined {
  const date = momentDate(time || null);
  return date.isValid() && date.year() <= 9999 ? date.toDate() : undefined;
}

/** Months count from 1. */
export function getMonthName(month = 1, short = false): string {
  const name = MONTHS[month - 1] ?? '';
  return short ? name.slice(0, 3) : name;
}

const shortMonth = (date: Date) => getMonthName(date.getMonth() + 1, true);

/** "5 Mar, 2024" */
export function formatDate(time: Time): string {
  const date = dateOf(time);
  return date ? `${date.getDate()} ${shortMonth(date)}, ${date.getFullYear()}` : '';
}

export const formatTimeStamp = (time: Time) => formatDate(time) || '-';

/** "5 March 2024" */
export function formatTransactionDate(time: Time): string {
  const date = dateOf(time);
  return date ? `${date.getDate()} ${getMonthName(date.getMonth() + 1)} ${date.getFullYear()}` : '-';
}

/** "14:30", and "9:5" for five past nine. */
export function formatTransactionTime(time: Time): string {
  const date = dateOf(time);
  return date ? `${date.getHours()}:${date.getMinutes()}` : '';
}

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "3:07 pm", or "15:07". */
export function formatTime(time: Time, hour12 = true): string {
  const date = dateOf(time);
  if (!date) return '';
  const hours = date.getHours();
  const minutes = twoDigits(date.getMinutes());
  return hour12
    ? `${hours % 12 || 12}:${minutes} ${hours < 12 ? 'am' : 'pm'}`
    : `${twoDigits(hours)}:${minutes}`;
}

/** "Good Morning" */
export function getGreetings(hour: number, { good, morning, afternoon, evening }: Strings): string {
  const isNight = hour >= 0 && hour < 4;
  const timeOfDay = isNight || hour >= 16 ? evening : hour >= 12 ? afternoon : morning;
  return `${good} ${timeOfDay}`;
}

/** The current time in milliseconds, as a string. */
export const getHumanReadableTimeStamp = () => String(now());
