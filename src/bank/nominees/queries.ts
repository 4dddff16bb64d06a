import { currentAccountId, useAccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { useApiQuery } from '#/core/query';
import { queryClient } from '#/core/queryClient';
import { userPath } from '#/core/userPath';
import { nomineesPath } from './api';
import { InvestorNominees, PostalAddress } from './types';

/** The nominees of the investment account, or those that a deposit can have. */
export function useFetchNomineeDetails(isForDeposit = false) {
  const path = nomineesPath(useAccountId());
  return useApiQuery({ path, params: { isOnboardedNominee: !isForDeposit } }, InvestorNominees);
}

/** Invalidates the nominees after a change: screens that show them read them again. */
export const forgetNominees = () =>
  queryClient.resetQueries({ queryKey: [nomineesPath(currentAccountId())] });

/** Where the customer's own letters go. */
export function useFetchCorrespodenceAddress(userId?: number) {
  const path = userPath(userId, API_ENDPOINTS.fetchCorrespondenceAddressDetails);
  return useApiQuery({ path, enabled: Boolean(userId) }, PostalAddress);
}
