import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import type { AccountId } from '#/core/account';
import { queryClient } from '#/core/queryClient';

export const PLANS_KEY = 'Reporting/AccountAnalytics/fetchSystematicMethods';

export const plansPath = (accountId: AccountId) =>
  `Reporting/AccountAnalytics/${accountId}/fetchSystematicMethods`;

/** Invalidates everything that shows plans, after one may have changed. */
export function reloadPlans() {
  for (const key of [PLANS_KEY, REPORTING_KEYS.topLevel])
    queryClient.invalidateQueries({ queryKey: [key] }, { cancelRefetch: false });
}
