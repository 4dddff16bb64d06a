import { type AccountId, getAccountID } from '#/core/account';
import { queryClient } from '#/core/queryClient';
import { useStore } from '#/core/store';
import { REPORTING_KEYS, useGetFamilyDashboardHoldings } from '#/features/reporting/queries';
import type { HoldingField } from '#/features/reporting/types';

/** How the family's holdings are added up: all together, by person, by fund. */
const GROUPINGS = {
  total: [],
  person: ['appUserId'],
  fund: ['instrumentId', 'instrumentName', 'instrumentFullName'],
} satisfies Record<string, HoldingField[]>;

export function useFamilyRows(grouping: keyof typeof GROUPINGS) {
  const user = useStore(state => state.user);
  const { familyHoldingsData, ...load } = useGetFamilyDashboardHoldings(
    user?.id,
    getAccountID(user),
    GROUPINGS[grouping],
  );
  return {
    rows: familyHoldingsData && (familyHoldingsData.calculatedHoldings?.[0]?.data ?? []),
    ...load,
  };
}

/** Somebody has left the family: its members and all figures are read anew. */
export function forgetFamily(userId: number, accountId: AccountId) {
  const figures = Object.values(GROUPINGS).map(groupBy => REPORTING_KEYS.family(accountId, groupBy));
  for (const key of [REPORTING_KEYS.children(userId), ...figures]) {
    queryClient.resetQueries({ queryKey: [key] });
  }
}
