// Functions for texts that nothing in this repository uses. They stay because others know their names.
import { padSingleDigitWithZero } from '../text/strings';

export const trimString = (text: string, start: number, end: number) => text?.substring(start, end);

/** A copy of an object, with its strings trimmed. */
export const removeSpacesFromText = <T extends object>(record: T): T =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value]),
  ) as T;

/** "05" for "5" and 5. Undefined for a missing value and for the number 0. */
export const addZero = (value?: number | string | null) =>
  value ? padSingleDigitWithZero(value) : undefined;

/** Parses an amount with commas. Anything else is returned unchanged. */
export function removeCommaFromAmount(text: string): number | string {
  const number = Number.parseFloat((text ?? '').replaceAll(',', ''));
  return Number.isNaN(number) ? text : number;
}

export const convertObjectToArray = <T>(record: Record<string, T>): T[] => Object.values(record);
