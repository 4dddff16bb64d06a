import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useApiQuery } from '#/core/query/query';
import { array, object, required, unknown, withDefault } from '#/core/schema';
import type { AccountId } from '#/core/user/account';

/** What the customer holds with the broking arm. Empty for people who aren't its customers. */
export function useHoldingStatement(accountId: AccountId) {
  const { data, ...status } = useApiQuery(
    {
      key: 'Reporting/HoldingsReporting',
      path: `Reporting/HoldingsReporting/${accountId}/${API_ENDPOINTS.viewHoldingStatement}`,
      withoutAccount: { data: [] },
    },
    object({ data: required(withDefault([], array(unknown))) }),
  );
  return { holdingStatementData: data?.data ?? [], ...status };
}
