import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { absentAs, anything, list, needed, record } from '#/core/records';

/** What the customer holds with the broking arm. Empty for people who aren't its customers. */
export function useHoldingStatement(accountId: AccountId) {
  const { data, ...status } = useApiQuery(
    {
      key: 'Reporting/HoldingsReporting',
      path: `Reporting/HoldingsReporting/${accountId}/${API_ENDPOINTS.viewHoldingStatement}`,
      withoutAccount: { data: [] },
    },
    record({ data: needed(absentAs([], list(anything))) }),
  );
  return { holdingStatementData: data?.data ?? [], ...status };
}
