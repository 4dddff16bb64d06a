import type { InvalidateOptions } from '@tanstack/react-query';
import { create } from 'zustand';
import type { SystematicPlan } from '#/bank/plans/types';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { after } from '#/core/clock';
import { queryClient } from '#/core/query/queryClient';
import { onSignOut } from '#/core/session/removal';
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

/** A plan whose status the customer has just changed. */
interface StatusChange {
  id: SystematicPlan['systematicMethodId'];
  before?: number;
  after: number;
}

/** How long the bank's list may still have the old status, in milliseconds. It has been read several times by then. */
const MAX_DELAY = 240_000;

/** The latest changes, in their order. */
export const useStatusChanges = create<{ changes: StatusChange[] }>(() => ({ changes: [] }));
const update = (change: (changes: StatusChange[]) => StatusChange[]) =>
  useStatusChanges.setState(({ changes }) => ({ changes: change(changes) }));
onSignOut(() => update(() => []));

/** Shows a plan with its new status, even if the bank's list doesn't have it yet or can't be read. */
export function showStatus({ systematicMethodId: id, status: before }: SystematicPlan, status: number) {
  const change = { id, before, after: status };
  update(changes => [...changes, change]);
  after(MAX_DELAY, () => update(changes => changes.filter(other => other !== change)));
}

/** The plan with its new status. The bank's list may lack several changes in a row, such as a pause and a stop. */
export function withLatestStatus(plan: SystematicPlan, changes: StatusChange[]): SystematicPlan {
  const status = changes.reduce(
    (current, { id, before, after: next }) =>
      id === plan.systematicMethodId && before === current ? next : current,
    plan.status,
  );
  if (status === plan.status) return plan;
  return { ...plan, status, statusLabel: STATUSES.find(({ id }) => id === status)?.title };
}
