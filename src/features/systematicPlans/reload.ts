import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import type { AccountId } from '#/core/account';
import { queryClient } from '#/core/queryClient';

export const PLANS_KEY = 'Reporting/AccountAnalytics/fetchSystematicMethods';

export const plansPath = (accountId: AccountId) =>
  `Reporting/AccountAnalytics/${accountId}/fetchSystematicMethods`;

/** A plan may have changed: the lists, the calendar and the dashboard read theirs anew. */
export function reloadPlans() {
  for (const key of [PLANS_KEY, REPORTING_KEYS.topLevel])
    queryClient.invalidateQueries({ queryKey: [key] }, { cancelRefetch: false });
}
