import {
  DEFAULT_FILTERS,
  filtersOfLink,
  flagsOf,
  NO_FILTERS,
  type SchemeOption,
  tickedRowCount,
} from './filters';

test.each<[SchemeOption[], string[], number]>([
  [[], [], 0],
  [['growth'], ['Z'], 1],
  [['idcw'], ['Y', 'N'], 1],
  // "All" is ticked as well.
  [['idcw', 'growth'], ['Z', 'Y', 'N'], 3],
])('%j sends %j and counts as %d', (schemeOptions, flags, count) => {
  const filters = { ...NO_FILTERS, schemeOptions };
  expect(flagsOf(filters)).toEqual(flags);
  expect(tickedRowCount({ ...filters, houses: [4, 5], categories: [23] })).toBe(count + 3);
});

test('a link finds fund houses by a part of their name, and is case-sensitive', () => {
  const houses = ['Sunrise Mutual Fund', 'New Sunrise AMC', 'sunrise'].map((name, id) => ({ id, name }));
  expect(filtersOfLink('Sunrise', houses)).toEqual({ ...DEFAULT_FILTERS, houses: [0, 1] });
});
