import type { TextKey } from '#/core/i18n';
import type { HoldingsRow } from '#/features/reporting/types';

/** What the bank narrows holdings by. Without a field everything is asked for. */
export type HoldingSearchFilter = Partial<
  Record<'serviceProviderId' | 'instrumentCategoryId' | 'analyticsAssetId', number[]>
>;

interface FilterGroup {
  label: TextKey;
  id: 'serviceProviderId' | 'instrumentCategoryId' | 'assetId';
  name: 'serviceProviderName' | 'instrumentCategoryName' | 'assetName';
  /** Goes by another number than the one that it is known by. */
  sentAs: keyof HoldingSearchFilter;
}

/** By what the customer can narrow the list. The tabs of the sheet stand in this order. */
export const FILTER_GROUPS: FilterGroup[] = [
  {
    label: 'common.amc',
    id: 'serviceProviderId',
    name: 'serviceProviderName',
    sentAs: 'serviceProviderId',
  },
  {
    label: 'common.category',
    id: 'instrumentCategoryId',
    name: 'instrumentCategoryName',
    sentAs: 'instrumentCategoryId',
  },
  { label: 'common.asset_type', id: 'assetId', name: 'assetName', sentAs: 'analyticsAssetId' },
];

export const ASSETS = 2;

/** The ids that are ticked in each group. */
export type Ticked = number[][];

export const NOTHING_TICKED: Ticked = FILTER_GROUPS.map(() => []);

/** The filter for what is ticked among the choices of each group. */
export function searchFilterOf(choices: HoldingsRow[][], ticked: Ticked): HoldingSearchFilter {
  const fields = FILTER_GROUPS.map(({ id, sentAs }, group) => {
    const rows = (choices[group] ?? []).filter(row => ticked[group].includes(row[id] ?? 0));
    return [sentAs, rows.map(row => row[sentAs])] as const;
  });
  return Object.fromEntries(fields.filter(([, ids]) => ids.length));
}

export interface AssetQuickFilter {
  title: TextKey;
  /** Absent for "All". */
  assetId?: number;
}

const KINDS: [name: string, title: TextKey][] = [
  ['Equity', 'goal_rebalance.equity'],
  ['Debt', 'goal_rebalance.debt'],
  ['Commodities', 'goal_rebalance.commodities'],
];

/** The pills above the list: one for each common kind of asset that the customer holds. */
export function quickFilters(assets: HoldingsRow[] = []): AssetQuickFilter[] {
  const held = KINDS.map(([name, title]) => ({
    title,
    assetId: assets.find(({ analyticsAssetName }) => analyticsAssetName?.includes(name))?.assetId,
  }));
  return [{ title: 'common.all' }, ...held.filter(({ assetId }) => assetId !== undefined)];
}
