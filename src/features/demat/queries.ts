import { type AccountId, accountIdNotFound } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';

/** What the customer holds with the broking arm; empty for who isn't its customer. */
export function useHoldingStatement(accountId: AccountId) {
  const { data, ...status } = useApiQuery<{ data?: unknown[] }>({
    key: 'Reporting/HoldingsReporting',
    path: `Reporting/HoldingsReporting/${accountId}/${API_ENDPOINTS.viewHoldingStatement}`,
    enabled: accountId !== accountIdNotFound,
  });
  return { holdingStatementData: data?.data ?? [], ...status };
}
