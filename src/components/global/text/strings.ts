import { latinDigits } from '#/core/i18n/latinDigits';

/** Only the digits of a text. */
export const getNumericText = (text: string) => text && latinDigits(text).replace(/\D/g, '');

/**
 * The digits of an Indian mobile number, without the country code or the 0 that contacts and phones may add. A foreign
 * number keeps its plus. Otherwise it might be taken for somebody else's number in India.
 */
export const mobileNumberIn = (text: string) => {
  const digits = getNumericText(text.replace(/^\s*\+91/, ''));
  // While the country code is being typed, the plus shows that the number hasn't begun yet.
  if (/\+\s*(?!91)(\d|$)/.test(text)) return `+${digits}`;
  return /^(?:0|91|0091)(\d{10})$/.exec(digits)?.[1] ?? digits;
};

/** For an alphanumeric code: converts its digits to Latin ones, and removes the spaces that may group them. */
export const withoutSpaces = (text: string) => latinDigits(text).replace(/\s/g, '');

/** Only the characters that a number consists of. */
export const getValueFromString = (value: unknown) =>
  typeof value === 'string' && value.trim() ? value.replace(/[^\d.-]/g, '') : '';

/** Replaces each run of white space with one space. A text that is a single space becomes empty. */
export const trimSpaceContiningString = (text: string) =>
  text.length === 1 && !text.trim() ? '' : text.replace(/\s+/g, ' ');

export const replaceSpaceWithCharacter = (text: string, character: string) =>
  text?.trim().replaceAll(' ', character);

export const capitaliseFirstLetter = (text: string) =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

export const getFirstNameFromString = <T>(text: T) => (typeof text === 'string' ? text.split(' ')[0] : text);

export const removeNegativeSign = (text: string) => text?.replace('-', '');

export const jointInfoStrings = (items: { text: string }[]) => items.map(({ text }) => text).join(' | ');

export const padSingleDigitWithZero = (value: number | string) =>
  Number(value) < 10 ? `0${Number(value)}` : String(Number(value));

/** Adds the sign to the percentage of a change: "₹120 (4%)" becomes "₹120 (+4%)". */
export function appendChangeSign(text: string): string {
  // The first number in the text decides. `parseFloat` ignores what follows it.
  const value = Number.parseFloat(getValueFromString(text)) || 0;
  const sign = value > 0 ? '+' : value < 0 ? '-' : '';
  const base = removeNegativeSign(text);
  if (base.includes(sign)) return base;
  return base.includes('(') ? base.replace('(', `(${sign}`) : sign + base;
}
