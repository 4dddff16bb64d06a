import { aggregatedHoldings, MUTUAL_FUNDS } from '#/bank/portfolio/api';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { AggregatedHoldingsResponse, type HoldingField, type HoldingsRow } from '#/bank/portfolio/types';
import { type Page, usePagedApiQuery } from '#/core/query/pagedQuery';
import { useApiQuery } from '#/core/query/query';
import type { Parser } from '#/core/schema';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';

/** The customer's funds, with totals for each grouping. */
function useGroupedFunds(groupings: HoldingField[][], searchFilter: object) {
  const user = useStore(state => state.user);
  const { data, ...load } = useApiQuery(
    {
      key: REPORTING_KEYS.mutualFunds,
      ...aggregatedHoldings(
        getAccountID(user),
        user?.id,
        { searchFilter: { ...searchFilter, ...MUTUAL_FUNDS } },
        groupings,
      ),
      withoutAccount: { calculatedHoldings: [] },
    },
    AggregatedHoldingsResponse,
  );
  return { ...load, groups: data?.calculatedHoldings.map(group => group.data) };
}

function useFunds(groupBy: HoldingField[], searchFilter: object) {
  const { groups, ...load } = useGroupedFunds([groupBy], searchFilter);
  return { ...load, rows: groups && (groups[0] ?? []) };
}

const BY_SCHEME: HoldingField[] = ['instrumentId', 'instrumentName', 'instrumentFullName'];

/** The customer's funds, one row for each scheme. The largest come first. */
export const useProductHolding = (searchFilter: object, taxAssetId?: number) =>
  useFunds(BY_SCHEME, { ...searchFilter, taxAssetId: taxAssetId ?? [] });

/** Reads a page of rows. They are inside the result of the single grouping. */
const pageOfSchemes: Parser<Page<HoldingsRow>> = value => {
  const reply = AggregatedHoldingsResponse(value);
  return reply && (reply.calculatedHoldings[0] ?? { data: [] });
};

/** `useProductHolding` in pages of ten rows. No screen uses it yet. */
export function useProductHoldingData(searchFilter: object, taxAssetId?: number) {
  const user = useStore(state => state.user);
  const filter = { ...searchFilter, ...MUTUAL_FUNDS, taxAssetId: taxAssetId ?? [] };
  const query = aggregatedHoldings(getAccountID(user), user?.id, { searchFilter: filter }, [BY_SCHEME]);
  return usePagedApiQuery({ ...query, limit: 10 }, pageOfSchemes);
}

/** The total of the customer's funds in one row. Without funds there is no row. */
export const useHoldingsOverview = (searchFilter: object) =>
  useFunds(['productId', 'productName'], searchFilter);

/** The available filters for the customer's funds: fund houses by name, categories and assets. */
export function useFilterProductHolding(searchFilter: object) {
  const { groups, ...load } = useGroupedFunds(
    [
      ['serviceProviderId', 'serviceProviderName'],
      ['instrumentCategoryId', 'instrumentCategoryName'],
      ['assetId', 'assetName'],
    ],
    searchFilter,
  );
  const houses = [...(groups?.[0] ?? [])].sort((a, b) =>
    (a.serviceProviderName ?? '').localeCompare(b.serviceProviderName ?? ''),
  );
  return { ...load, groups: groups && [houses, ...groups.slice(1)] };
}
