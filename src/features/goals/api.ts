import type { AccountId } from '#/core/account';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors, Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { isUnauthorised } from '#/core/http/failure';
import { AccountGoal, type CreateGoalRequest, type GoalUpdateRequest, UnclassifiedGoal } from './types';

export const unclassifiedGoalPath = (accountId: AccountId) =>
  `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.fetchUnclassifiedGoal}`;

/** The collection of what belongs to no goal. */
export const fetchUnclassifiedGoal = async (accountId: AccountId) =>
  bodyOf(await Api.get(unclassifiedGoalPath(accountId)), UnclassifiedGoal);

/** The bank refuses some goals without a word. */
function refuse(failure: unknown): never {
  const isExplained = failure instanceof NoAnswer || isUnauthorised(failure) || (failure as Error)?.message;
  throw isExplained ? failure : new Refusal(errors.SomethingWentWrong);
}

/** The new goal, with its id. */
export async function createGoal(accountId: AccountId, request: CreateGoalRequest) {
  const path = `/OrderExecution/Goal/${accountId}/${API_ENDPOINTS.createNewGoalForAccount}`;
  return bodyOf(await Api.post(path, request).catch(refuse), AccountGoal);
}

export async function updateGoal(accountId: AccountId, goalId: number, request: GoalUpdateRequest) {
  const path = `/OrderExecution/Goal/${accountId}/${goalId}/${API_ENDPOINTS.updateGoalForAccount}`;
  bodyOf(await Api.post(path, request).catch(refuse));
}
