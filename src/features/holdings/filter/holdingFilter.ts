import type { HoldingsRow } from '#/bank/portfolio/types';
import { testIds } from '#/components/global/testIds';
import type { TextKey } from '#/core/i18n/i18n';

/** The filter for the bank. A field that is missing restricts nothing. */
export type HoldingSearchFilter = Partial<
  Record<'serviceProviderId' | 'instrumentCategoryId' | 'analyticsAssetId', number[]>
>;

interface FilterGroup {
  label: TextKey;
  id: 'serviceProviderId' | 'instrumentCategoryId' | 'assetId';
  name: 'serviceProviderName' | 'instrumentCategoryName' | 'assetName';
  /** The bank's filter uses a different id from the list. */
  sentAs: keyof HoldingSearchFilter;
}

/** The filters that customers can choose from. The sheet's tabs are in this order. */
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

/** Builds the filter from the ticked choices of each group. */
export function searchFilterOf(choices: HoldingsRow[][], ticked: Ticked): HoldingSearchFilter {
  const fields = FILTER_GROUPS.map(({ id, sentAs }, group) => {
    const rows = (choices[group] ?? []).filter(row => ticked[group].includes(row[id] ?? 0));
    return [sentAs, rows.map(row => row[sentAs])] as const;
  });
  return Object.fromEntries(fields.filter(([, ids]) => ids.length));
}

export interface AssetQuickFilter {
  title: TextKey;
  /** Undefined for "All". */
  assetId?: number;
  testId: string;
}

const ids = testIds.dashboardFlow.holdingTab;

const ASSET_KINDS: [name: string, title: TextKey, testId: string][] = [
  ['Equity', 'goal_rebalance.equity', ids.dashboard_flow_holding_tab_equity_badge],
  ['Debt', 'goal_rebalance.debt', ids.dashboard_flow_holding_tab_debt_badge],
  ['Commodities', 'goal_rebalance.commodities', ids.dashboard_flow_holding_tab_commodities_badge],
];

/** The buttons above the list: one for each common kind of asset that the customer holds. */
export function quickFilters(assets: HoldingsRow[] = []): AssetQuickFilter[] {
  const assetFilters = ASSET_KINDS.map(([name, title, testId]) => ({
    title,
    testId,
    assetId: assets.find(({ analyticsAssetName }) => analyticsAssetName?.includes(name))?.assetId,
  }));
  const all = { title: 'common.all', testId: ids.dashboard_flow_holding_tab_equity_badge } as const;
  return [all, ...assetFilters.filter(({ assetId }) => assetId !== undefined)];
}
