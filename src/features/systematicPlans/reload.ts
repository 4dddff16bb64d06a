import type { InfiniteData, InvalidateOptions } from '@tanstack/react-query';
import type { SystematicPlan } from '#/bank/plans/types';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import type { Page } from '#/core/query/pagedQuery';
import { queryClient } from '#/core/query/queryClient';
import type { AccountId } from '#/core/user/account';
import { STATUSES } from './planFilter';

export const plansPath = (accountId: AccountId) =>
  `Reporting/AccountAnalytics/${accountId}/fetchSystematicMethods`;

/** Invalidates everything that shows plans, after one may have changed. Resolves when it has been read again. */
export const reloadPlans = (options?: InvalidateOptions) =>
  Promise.all(
    [REPORTING_KEYS.plans, REPORTING_KEYS.topLevel].map(key =>
      queryClient.invalidateQueries({ queryKey: [key] }, options),
    ),
  );

/** Shows a plan with its new status, even if the bank's list doesn't have it yet or can't be read. */
export function showStatus({ systematicMethodId }: SystematicPlan, status: number) {
  const statusLabel = STATUSES.find(({ id }) => id === status)?.title;
  const current = (plan: SystematicPlan) =>
    plan.systematicMethodId === systematicMethodId ? { ...plan, status, statusLabel } : plan;
  queryClient.setQueriesData<InfiniteData<Page<SystematicPlan>>>(
    { queryKey: [REPORTING_KEYS.plans] },
    list => list && { ...list, pages: list.pages.map(page => ({ ...page, data: page.data.map(current) })) },
  );
}
