import { getAccountID } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { list } from '#/core/records';
import { useStore } from '#/core/store';
import { InvestorNominee } from './types';

/** The nominees of the investment account, or those that a deposit can have. */
export function useFetchNomineeDetails(isForDeposit = false) {
  const accountId = useStore(state => getAccountID(state.user));
  const path = `/UserManagement/Account/${accountId}/${API_ENDPOINTS.fetchNomineeDetails}`;
  return useApiQuery({ path, params: { isOnboardedNominee: !isForDeposit } }, list(InvestorNominee));
}
