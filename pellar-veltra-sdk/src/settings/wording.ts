import { type DateValue, formatDateWithCustomFormat } from '#/core/dates/dates';

/** "*******210": seven characters hidden, the last three shown. */
export const maskMobileNumber = (number: string, prefix = '') =>
  prefix + number.slice(0, 7).replace(/\d/g, '*') + number.slice(-3);

/** "5th March 2024". An invalid date returns an empty string. */
export const formatDateinDDMMYYYY = (date: DateValue) => formatDateWithCustomFormat(date, 'Do MMMM YYYY');

/** "TermDeposit" for "TERM_DEPOSIT". */
export const toPascalCase = (text: string) =>
  text
    .toLowerCase()
    .replace(/[-_]+/g, ' ')
    .replace(/[^a-z\d\s]/g, '')
    .replace(/\s+(.|$)/g, (_, letter: string) => letter.toUpperCase())
    .replace(/[a-z\d]/, first => first.toUpperCase());

/** "SavingsAccount" for "savings account". Only the first letter of each word changes. */
export const toCamelCase = (text: string) =>
  text.replace(/(^|\s)\S/g, start => start.toUpperCase()).replace(/\s/g, '');

/** The text between two markers. Without the second marker, all that follows the first. */
export function getStringBetween(text: string, start: string, end: string): string {
  const [, ...after] = text.split(start);
  return after.join(start).split(end)[0];
}
