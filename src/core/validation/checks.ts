import { numberRegex } from './patterns';

/** Whether a value is an array with at least one entry. */
export const checkIsArray = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

export const isDefined = <T>(value: T | null | undefined): value is T =>
  value !== null && value !== undefined;

export const isNullOrEmptyArray = (value?: { length: number } | null) => !value?.length;

export const isObjectEmpty = (value?: object | null) => Boolean(value) && Object.keys(value!).length === 0;

/** Whether a value is a text that contains more than spaces. */
export const isValidString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

export const notEmptyString = isValidString;

export const isStringEmpty = (text?: string | null) => !isValidString(text);

export const isPassedValueIsNumber = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && numberRegex.test(value));

/** Compares two texts, ignoring case. Two missing texts are equal. */
export const compareTwoStrings = (first?: string | null, second?: string | null) =>
  first?.toLowerCase() === second?.toLowerCase();

/** Whether a text contains the search term. Keyboards add a space after a completed word, which is ignored. */
export const matches = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase());

export const validateTypeOfData = (
  value: unknown,
  kind: 'boolean' | 'number' | 'string' | 'object' | 'function',
) => typeof value === kind;
