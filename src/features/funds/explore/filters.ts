import { schemeOptionsKeys } from '#/core/constants';
import type { TextKey } from '#/core/i18n/i18n';
import type { FundHouse } from '#/core/types';

/** The filters for funds: ids of fund houses and categories, and scheme options. */
export interface FundFilters {
  houses: number[];
  categories: number[];
  schemeOptions: SchemeOption[];
}

export const SCHEME_OPTIONS = {
  growth: { label: 'common.growth', flags: schemeOptionsKeys.growthKey },
  idcw: { label: 'transaction.idcw', flags: schemeOptionsKeys.idcwKey },
} as const satisfies Record<string, { label: TextKey; flags: string[] }>;
export type SchemeOption = keyof typeof SCHEME_OPTIONS;

export const ALL_SCHEME_OPTIONS = Object.keys(SCHEME_OPTIONS) as SchemeOption[];
export const hasAllOptions = ({ schemeOptions }: FundFilters) =>
  schemeOptions.length === ALL_SCHEME_OPTIONS.length;

export const NO_FILTERS: FundFilters = { houses: [], categories: [], schemeOptions: [] };
export const DEFAULT_FILTERS: FundFilters = { ...NO_FILTERS, schemeOptions: ['growth'] };

/** How many rows are ticked. "All" counts as a row. */
export const tickedRowCount = (filters: FundFilters) =>
  filters.houses.length +
  filters.categories.length +
  filters.schemeOptions.length +
  (hasAllOptions(filters) ? 1 : 0);

/** The bank's codes for the chosen scheme options. */
export const flagsOf = ({ schemeOptions }: FundFilters): string[] =>
  ALL_SCHEME_OPTIONS.filter(option => schemeOptions.includes(option)).flatMap(
    option => SCHEME_OPTIONS[option].flags,
  );

/** An empty choice means no restriction. */
export const undefinedIfEmpty = (ids: number[]) => (ids.length ? ids : undefined);

/** The fund houses that the bank offers. */
export const activeFundHouses = (houses: FundHouse[] = []) => houses.filter(({ status }) => status === 1);

/** The filters for a deep link, which contains a part of a fund house's name. The match is case-sensitive. */
export const filtersOfLink = (keyword: string, houses: FundHouse[]): FundFilters => ({
  ...DEFAULT_FILTERS,
  houses: houses.filter(({ name }) => name.includes(keyword)).map(({ id }) => id),
});
