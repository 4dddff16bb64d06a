import { rowsBy, useAggregatedHolding } from '#/bank/portfolio/queries';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { useApiQuery } from '#/core/query/query';
import { array, withDefault } from '#/core/schema';
import { useStore } from '#/core/store';
import { type AccountId, getAccountID } from '#/core/user/account';
import { goalsPath, unclassifiedGoalPath } from './api';
import { classifyGoals, goalIdOf, joinGoals } from './rules';
import { AccountGoal, type GoalItem, GoalRebalancingAlert, UnclassifiedGoal } from './types';

/** The cache key by which journeys invalidate the account's goals. */
export const GOALS_KEY = `OrderExecution/Goal/${API_ENDPOINTS.fetchGoalsForAccount}`;

export function useFetchGoalsForAccount(accountId: AccountId) {
  const { data: accountGoals, ...status } = useApiQuery(
    {
      key: GOALS_KEY,
      path: goalsPath(accountId),
      withoutAccount: [],
    },
    array(AccountGoal),
  );
  return { accountGoals, ...status };
}

export function useGetGoalRebalancingAlerts(accountId: AccountId) {
  const { data: rebalancingAlerts, ...status } = useApiQuery(
    {
      path: `Transaction/rebalancing/${accountId}/${API_ENDPOINTS.getGoalRebalancingAlerts}`,
      withoutAccount: [],
    },
    withDefault([], array(GoalRebalancingAlert)),
  );
  return { rebalancingAlerts, ...status };
}

/** The collection of holdings that belong to no goal. */
export function useFetchUnclassifiedGoal(accountId: AccountId) {
  const { data: UnclassifiedGoalData, ...status } = useApiQuery(
    {
      path: unclassifiedGoalPath(accountId),
      withoutAccount: {},
    },
    UnclassifiedGoal,
  );
  return { UnclassifiedGoalData, ...status };
}

/**
 * The customer's goals, with their holdings and status. The list is shown before the alerts have loaded. Failed loads
 * are retried for as long as a screen shows the list. A customer without an account has no goals.
 */
export function useGoalsList(excludeGoalId?: number) {
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const holdings = useAggregatedHolding(user?.id, accountId);
  const goals = useFetchGoalsForAccount(accountId);
  const alerts = useGetGoalRebalancingAlerts(accountId);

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
    isLoading: !(holdings.aggregatedData && goals.accountGoals),
    isError: holdings.isError || goals.isError,
    queries: [holdings, goals],
  };
}

/** A goal's current state, as on the dashboard. Until it has loaded, this is the goal that the page was opened with. */
export function useCurrentGoal(opened: GoalItem): GoalItem {
  const { goalsListWithUnclassified } = useGoalsList();
  return goalsListWithUnclassified.find(({ id }) => id === goalIdOf(opened)) ?? opened;
}
