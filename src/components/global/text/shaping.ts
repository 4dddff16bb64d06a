import { latinDigits } from '#/core/latinDigits';

/** Only the digits of a text. */
export const getNumericText = (text: string) => text && latinDigits(text).replace(/\D/g, '');

/**
 * The digits of an Indian mobile number, which contacts and phones also know with the country's code or a 0. One from abroad
 * keeps its plus: without, it may be somebody's in India.
 */
export const mobileNumberIn = (text: string) => {
  const digits = getNumericText(text.replace(/^\s*\+91/, ''));
  if (/\+\s*(?!91)\d/.test(text)) return `+${digits}`;
  return /^(?:0|91|0091)(\d{10})$/.exec(digits)?.[1] ?? digits;
};

/** A number of letters and digits, whose writer may have set it in groups. */
export const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Only what a number is written with. */
export const getValueFromString = (value: unknown) =>
  typeof value === 'string' && value.trim() ? value.replace(/[^\d.-]/g, '') : '';

/** Runs of white space become one blank; a single blank alone becomes nothing. */
export const trimSpaceContiningString = (text: string) =>
  text.length === 1 && !text.trim() ? '' : text.replace(/\s+/g, ' ');

export const replaceSpaceWithCharacter = (text: string, character: string) =>
  text?.trim().replaceAll(' ', character);

export const trimString = (text: string, start: number, end: number) => text?.substring(start, end);

export const capitaliseFirstLetter = (text: string) =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export const getFirstNameFromString = <T>(text: T) => (typeof text === 'string' ? text.split(' ')[0] : text);

export const removeNegativeSign = (text: string) => text?.replace('-', '');

/** A copy of a record with its texts trimmed. */
export const removeSpacesFromText = <T extends object>(record: T): T =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value]),
  ) as T;

export const jointInfoStrings = (items: { text: string }[]) => items.map(({ text }) => text).join(' | ');

/** "5" and 5 give "05"; nothing for nothing and for the number 0. */
export const addZero = (value?: number | string | null) =>
  value ? padSingleDigitWithZero(value) : undefined;

export const padSingleDigitWithZero = (value: number | string) =>
  Number(value) < 10 ? `0${Number(value)}` : String(Number(value));

/** The number that a grouped amount stands for; what is no amount comes back as it is. */
export function removeCommaFromAmount(text: string): number | string {
  const number = Number.parseFloat((text ?? '').replaceAll(',', ''));
  return Number.isNaN(number) ? text : number;
}

/** Writes the sign of a change into its text: "₹120 (4%)" becomes "₹120 (+4%)". */
export function appendChangeSign(text: string): string {
  // The first number of the text decides; parseFloat stops where it ends.
  const value = Number.parseFloat(getValueFromString(text)) || 0;
  const sign = value > 0 ? '+' : value < 0 ? '-' : '';
  const base = removeNegativeSign(text);
  if (base.includes(sign)) return base;
  return base.includes('(') ? base.replace('(', `(${sign}`) : sign + base;
}

export const convertObjectToArray = <T>(record: Record<string, T>): T[] => Object.values(record);
