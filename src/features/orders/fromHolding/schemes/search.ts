import { schemeSearchPath } from '#/bank/funds/api';
import { SchemeListItem } from '#/bank/funds/fundRecord';
import type { FolioHolding } from '#/bank/portfolio/types';
import { pageSchema, usePagedApiQuery } from '#/core/query/pagedQuery';

/** The bank's ids of these asset classes. */
const ASSET_IDS = { Equity: 5, Hybrid: 9, Debt: 4 } as const;
export type Asset = keyof typeof ASSET_IDS;
export const ASSETS = Object.keys(ASSET_IDS) as Asset[];

/** The kind of order that moves money into the scheme. */
export type TargetKind = 'switch' | 'stp';

const TARGET_FILTERS = {
  switch: { mutualFundsIsPurchaseAllowed: true, mutualFundsIsSwitchInAllowed: true },
  stp: { mutualFundsIsSTPAllowed: true },
};

const PAGE_SIZE = 50;
const Targets = pageSchema(SchemeListItem);

/** The schemes that a holding can be moved to. They are of the same fund house. */
export function useTargetSchemes(kind: TargetKind, holding: FolioHolding, keyword: string, asset?: Asset) {
  const { rows, ...list } = usePagedApiQuery(
    {
      path: schemeSearchPath,
      params: {
        searchTerm: keyword.trim().toLowerCase(),
        orderBy: { instrumentName: 'ASC', mutualFundsReinvestmentFlag: 'DESC' },
        searchFilter: {
          serviceProviderId: [holding.serviceProviderId],
          ...TARGET_FILTERS[kind],
          isActive: true,
          mutualFundsPlanType: [1],
          mutualFundsEndType: [1],
          instrumentIsNfo: false,
          instrumentStatus: 1,
          instrumentCategoryId: '',
          serviceProviderStatus: 1,
          assetId: asset && ASSET_IDS[asset],
        },
      },
      limit: PAGE_SIZE,
    },
    Targets,
  );
  const schemes = rows?.filter(
    ({ instrumentId, assetName = asset }) =>
      instrumentId !== holding.instrumentId && (!asset || assetName === asset),
  );
  return { ...list, schemes };
}

interface Scheme {
  instrumentFullName?: string;
  instrumentName?: string;
}

export const schemeName = ({ instrumentFullName, instrumentName }: Scheme) =>
  instrumentFullName || instrumentName || '';
