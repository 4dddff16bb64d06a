// Checks that nothing in this repository uses. They stay because others know their names.
import { notEmptyString } from '../validation/checks';
import { numberRegex } from '../validation/patterns';

/** Whether a value is an array with at least one entry. */
export const checkIsArray = (value: unknown): value is unknown[] => Array.isArray(value) && value.length > 0;

export const isDefined = <T>(value: T | null | undefined): value is T =>
  value !== null && value !== undefined;

export const isNullOrEmptyArray = (value?: { length: number } | null) => !value?.length;

export const isValidString = notEmptyString;

export const isStringEmpty = (text?: string | null) => !isValidString(text);

export const isPassedValueIsNumber = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && numberRegex.test(value));

export const validateTypeOfData = (
  value: unknown,
  kind: 'boolean' | 'number' | 'string' | 'object' | 'function',
) => typeof value === kind;
