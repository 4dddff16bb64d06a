import { useQuery } from '@tanstack/react-query';
import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf } from '#/core/http/bodyOf';
import { AccountGoal, type CreateGoalRequest, type GoalUpdateRequest, UnclassifiedGoal } from './types';

export const unclassifiedGoalPath = (accountId: AccountId) =>
  `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.fetchUnclassifiedGoal}`;

/** The collection of what belongs to no goal. */
export const fetchUnclassifiedGoal = async (accountId: AccountId) =>
  bodyOf(await Api.get(unclassifiedGoalPath(accountId)), UnclassifiedGoal);

/** The new goal, with its id. */
export async function createGoal(accountId: AccountId, request: CreateGoalRequest) {
  const path = `/OrderExecution/Goal/${accountId}/${API_ENDPOINTS.createNewGoalForAccount}`;
  return bodyOf(await Api.post(path, request), AccountGoal);
}

/** Changes a goal. The bank may accept the call and still refuse the change. */
export async function updateGoal(accountId: AccountId, goalId: number, request: GoalUpdateRequest) {
  const path = `/OrderExecution/Goal/${accountId}/${goalId}/${API_ENDPOINTS.updateGoalForAccount}`;
  const { error } = bodyOf(await Api.post<{ error?: { message?: string } }>(path, request));
  if (error) throw new Refusal(error.message);
}

/** `createGoal` for a form: `refetch` sends it, once. Another screen resets it by this name. */
export const CREATE_GOAL_KEY = 'CreateGoalForAccount';

export function useCreateGoal(accountId: AccountId, request: CreateGoalRequest) {
  const { data: newGoalData, ...query } = useQuery<AccountGoal | { error: unknown }>({
    queryKey: [CREATE_GOAL_KEY],
    queryFn: () => createGoal(accountId, request).catch(error => ({ error })),
    enabled: false,
    retry: false,
    // Without a connection it fails at once, in place of going out by itself later.
    networkMode: 'always',
  });
  return { newGoalData, ...query };
}
