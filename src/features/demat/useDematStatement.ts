import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { parseResponse } from '#/core/http/parseResponse';
import { apiQueryKey, useApiQuery } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import { useAccountId } from '#/core/user/account';
import { type DematAccount, DematHoldingStatement } from './types';

/** The customer's demat accounts. `refresh` makes the bank ask the depositories again, and uses the new answer. */
export function useDematStatement() {
  const accountId = useAccountId();
  const query = {
    path: `Reporting/HoldingsReporting/${accountId}/${API_ENDPOINTS.viewDematHoldingStatement}`,
    params: { isForceRefresh: false },
  };
  const { data: statement, ...load } = useApiQuery(
    { ...query, withoutAccount: { data: { demats: [] } } },
    DematHoldingStatement,
  );
  const refresh = async () => {
    const reply = await customerApi.get(query.path, { params: { isForceRefresh: true } });
    const queryKey = apiQueryKey(query);
    // An older answer that is still on its way mustn't replace this one.
    await queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData(queryKey, parseResponse(reply, DematHoldingStatement));
  };
  return { statement, load, refresh };
}

/** The same account in the latest statement. Accounts without a number can't be told apart: they stay as they were. */
export function useLatestAccount(account: DematAccount): DematAccount {
  const { statement } = useDematStatement();
  const same = statement?.data.demats.filter(
    ({ dpId, dematAcctNum }) => dpId === account.dpId && dematAcctNum === account.dematAcctNum,
  );
  return same?.length === 1 ? same[0] : account;
}
