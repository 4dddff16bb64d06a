import { type DateValue, formatDateWithCustomFormat } from '#/core/dates';

/** "*******210": seven characters hidden, the last three shown. */
export const maskMobileNumber = (number: string, prefix = '') =>
  prefix + number.slice(0, 7).replace(/\d/g, '*') + number.slice(-3);

/** "5th March 2024". What is no date has no text. */
export const formatDateinDDMMYYYY = (date: DateValue) => formatDateWithCustomFormat(date, 'Do MMMM YYYY');

/** "TERM_DEPOSIT" as "TermDeposit". */
export const toPascalCase = (text: string) =>
  text
    .toLowerCase()
    .replace(/[-_]+/g, ' ')
    .replace(/[^a-z\d\s]/g, '')
    .replace(/\s+(.|$)/g, (_, letter: string) => letter.toUpperCase())
    .replace(/[a-z\d]/, first => first.toUpperCase());
