import { getAccountID } from '#/core/account';
import { useApiQuery } from '#/core/query';
import { useStore } from '#/core/store';
import { aggregatedHoldings, MUTUAL_FUNDS } from '#/features/reporting/api';
import { REPORTING_KEYS } from '#/features/reporting/queries';
import { AggregatedHoldingsResponse, type HoldingField } from '#/features/reporting/types';

function useGroupedFunds(groupBy: HoldingField[], searchFilter: object) {
  const user = useStore(state => state.user);
  const { data, ...load } = useApiQuery(
    {
      key: REPORTING_KEYS.mutualFunds,
      ...aggregatedHoldings(
        getAccountID(user),
        user?.id,
        { searchFilter: { ...searchFilter, ...MUTUAL_FUNDS } },
        [groupBy],
      ),
      withoutAccount: { calculatedHoldings: [] },
    },
    AggregatedHoldingsResponse,
  );
  return { ...load, rows: data && (data.calculatedHoldings[0]?.data ?? []) };
}

/** The customer's funds, one row a scheme, the largest first. */
export const useProductHolding = (searchFilter: object, taxAssetId?: number) =>
  useGroupedFunds(['instrumentId', 'instrumentName', 'instrumentFullName'], {
    ...searchFilter,
    taxAssetId: taxAssetId ?? [],
  });

/** What the customer's funds are worth together: one row, or none without funds. */
export const useHoldingsOverview = (searchFilter: object) =>
  useGroupedFunds(['productId', 'productName'], searchFilter);
