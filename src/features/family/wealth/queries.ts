import { REPORTING_KEYS, useGetFamilyDashboardHoldings } from '#/bank/portfolio/queries';
import type { HoldingField } from '#/bank/portfolio/types';
import { useStore } from '#/core/store';
import { type AccountId, getAccountID } from '#/core/user/account';
import { childrenKey } from '../queries';

/** The ways to add up the family's holdings: in total, by person, by fund. */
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

/** The queries to invalidate when somebody leaves the family: its members and all figures. */
export const familyKeys = (userId: number, accountId: AccountId) => [
  childrenKey(userId),
  ...Object.values(GROUPINGS).map(groupBy => REPORTING_KEYS.family(accountId, groupBy)),
];
