import type { Option } from '../types';

const INDIA = 'India';

export const sortedByName = <T extends { name?: string }>(list: T[]) =>
  [...list].sort((a, b) => (a.name ?? '').localeCompare(b.name ?? ''));

/** Moves one entry to the front of a list. */
export function shuffleAndBringToZero<T extends { name?: string }>(list: T[], name: string): T[] {
  const found = list.find(entry => entry.name === name);
  return found ? [found, ...list.filter(entry => entry !== found)] : list;
}

/** India is first, as most customers live there. The second list has the other countries, for taxes paid abroad. */
export function countryChoices(countries: Option[]) {
  const byName = sortedByName(countries);
  return {
    countryList: shuffleAndBringToZero(byName, INDIA),
    otherCountryList: byName.filter(({ name }) => name !== INDIA),
  };
}

/** Countries whose names contain nothing but plain letters: some of the bank's forms accept no others. */
export const withPlainNames = (countries: Option[]) =>
  sortedByName(countries.filter(({ name = '' }) => /^[A-Za-z\s]*$/.test(name)));

/** For options that have a value in place of an id. */
export const withValueAsId = (options: Option[]) =>
  options.map(({ value, ...option }) => ({ ...option, id: value }));
