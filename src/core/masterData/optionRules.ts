import type { Option } from '../types';

const INDIA = 'India';

export const sortedByName = <T extends { name?: string }>(list: T[]) =>
  [...list].sort((a, b) => (a.name ?? '').localeCompare(b.name ?? ''));

/** The same list with one entry in front. */
export function shuffleAndBringToZero<T extends { name?: string }>(list: T[], name: string): T[] {
  const found = list.find(entry => entry.name === name);
  return found ? [found, ...list.filter(entry => entry !== found)] : list;
}

/** India first, as nearly every customer lives there; and the others, for those who pay tax abroad too. */
export function countryChoices(countries: Option[]) {
  const byName = sortedByName(countries);
  return {
    countryList: shuffleAndBringToZero(byName, INDIA),
    otherCountryList: byName.filter(({ name }) => name !== INDIA),
  };
}

/** What some of the bank's forms accept. */
export const plainlyNamed = (countries: Option[]) =>
  sortedByName(countries.filter(({ name = '' }) => /^[A-Za-z\s]*$/.test(name)));

/** These options have a value where the others have an id. */
export const withValueAsId = (options: Option[]) =>
  options.map(({ value, ...option }) => ({ ...option, id: value }));
