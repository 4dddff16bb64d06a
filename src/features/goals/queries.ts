import { type AccountId, accountIdNotFound, getAccountID } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { listOf } from '#/core/http/bodyOf';
import { useOnNavigationFocus } from '#/core/navigation';
import { useApiQuery } from '#/core/query';
import { useStore } from '#/core/store';
import { useDataLoadRetryToast } from '#/core/useDataLoadRetryToast';
import { rowsBy, useAggregatedHolding } from '#/features/reporting/queries';
import { unclassifiedGoalPath } from './api';
import { classifyGoals, joinGoals } from './rules';
import type { AccountGoal, GoalRebalancingAlert } from './types';

/** The name under which other journeys reset the account's goals. */
export const GOALS_KEY = `OrderExecution/Goal/${API_ENDPOINTS.fetchGoalsForAccount}`;

export function useFetchGoalsForAccount(accountId: AccountId) {
  const { data: accountGoals, ...status } = useApiQuery<AccountGoal[]>(
    { key: GOALS_KEY, path: `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.fetchGoalsForAccount}` },
    listOf,
  );
  return { accountGoals, ...status };
}

export function useGetGoalRebalancingAlerts(accountId: AccountId) {
  const { data: rebalancingAlerts = [], ...status } = useApiQuery<GoalRebalancingAlert[]>(
    { path: `Transaction/rebalancing/${accountId}/${API_ENDPOINTS.getGoalRebalancingAlerts}` },
    listOf,
  );
  return { rebalancingAlerts, ...status };
}

/** The collection of what belongs to no goal. */
export function useFetchUnclassifiedGoal(accountId: AccountId) {
  const { data: UnclassifiedGoalData, ...status } = useApiQuery<{ id?: number }>({
    path: unclassifiedGoalPath(accountId),
    enabled: accountId !== accountIdNotFound,
  });
  return { UnclassifiedGoalData, ...status };
}

/**
 * The customer's goals with their holdings and how they stand. Goals come without alerts until those have
 * arrived; a failed load is tried again for as long as a screen shows it, and is still loading to that screen.
 * Without an account there are none.
 */
export function useGoalsList(excludeGoalId?: number) {
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const holdings = useAggregatedHolding(user?.id, accountId);
  const goals = useFetchGoalsForAccount(accountId);
  const alerts = useGetGoalRebalancingAlerts(accountId);

  const hasAccount = accountId !== accountIdNotFound;
  const isError = hasAccount && (holdings.isError || goals.isError);
  useDataLoadRetryToast(isError, () => {
    holdings.refetch({ cancelRefetch: false });
    goals.refetch({ cancelRefetch: false });
  });
  useOnNavigationFocus(() => {
    alerts.refetch({ cancelRefetch: false });
  });

  const rows = rowsBy('goal', holdings.aggregatedData);
  const goalsListWithUnclassified = joinGoals(rows, goals.accountGoals ?? [], alerts.rebalancingAlerts);
  return {
    goalsListWithUnclassified,
    ...classifyGoals(
      goalsListWithUnclassified,
      holdings.aggregatedData?.goalsInProgress ?? [],
      excludeGoalId,
    ),
    isLoading: hasAccount && !(holdings.aggregatedData && goals.accountGoals),
    isError,
    loads: [holdings, goals],
  };
}
