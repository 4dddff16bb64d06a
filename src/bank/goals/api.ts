import { after, withTimeout } from '#/core/clock';
import { formatDate } from '#/core/dates/formatDate';
import { errors, RefusedError } from '#/core/errors';
import { customerApi } from '#/core/http/customerApi';
import { API_ENDPOINTS } from '#/core/http/endpoints';
import { ensureMade } from '#/core/http/ensureMade';
import { classifyError, rethrowIfSignedOut } from '#/core/http/failure';
import { expectDone, NoResponseError, parseResponse } from '#/core/http/parseResponse';
import { apiQueryKey } from '#/core/query/query';
import { queryClient } from '#/core/query/queryClient';
import { array } from '#/core/schema';
import type { AccountId } from '#/core/user/account';
import { AccountGoal, type CreateGoalRequest, type GoalUpdateRequest, UnclassifiedGoal } from './types';

export const unclassifiedGoalPath = (accountId: AccountId) =>
  `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.fetchUnclassifiedGoal}`;

/** The collection of holdings that belong to no goal. Its id never changes, so a cached one will do. */
export async function fetchUnclassifiedGoal(accountId: AccountId): Promise<UnclassifiedGoal> {
  const path = unclassifiedGoalPath(accountId);
  const cached = queryClient.getQueryData<UnclassifiedGoal>(apiQueryKey({ path }));
  return cached?.id ? cached : parseResponse(await customerApi.get(path), UnclassifiedGoal);
}

/** The bank refuses some goals without giving a reason. */
function rethrowWithReason(failure: unknown): never {
  const isExplained = failure instanceof NoResponseError || (failure as Error)?.message;
  throw isExplained ? failure : new RefusedError(errors.SomethingWentWrong);
}

export const goalsPath = (accountId: AccountId) =>
  `OrderExecution/Goal/${accountId}/${API_ENDPOINTS.fetchGoalsForAccount}`;

const fetchGoals = async (accountId: AccountId) =>
  parseResponse(await customerApi.get(goalsPath(accountId)), array(AccountGoal));

/** Keyboards add a space after a completed word. The bank may store the name without it. */
const nameOf = ({ name }: Partial<AccountGoal>) => name?.trim();

const fingerprintOf = (goal: Partial<AccountGoal>) =>
  [nameOf(goal), goal.targetAmount, formatDate(goal.endDate)].join();

/** The goals before a try to create one whose outcome isn't known, by its name and type. */
const goalsBefore = new Map<string, AccountGoal[] | undefined>();
/** After an hour, a goal with the same name and type is another one. */
const HOUR = 3_600_000;

/**
 * Creates a goal, and returns it with its id. If the answer is lost, the new goal is looked up in the list of goals,
 * since a retry would create a second one. If that can't be read either, the next try looks first, and updates the goal:
 * the customer may have changed its amount meanwhile.
 */
export async function createGoal(accountId: AccountId, request: CreateGoalRequest): Promise<AccountGoal> {
  const path = `/OrderExecution/Goal/${accountId}/${API_ENDPOINTS.createNewGoalForAccount}`;
  const key = JSON.stringify([accountId, nameOf(request), request.type]);
  const isRetry = goalsBefore.has(key);
  const before = isRetry
    ? goalsBefore.get(key)
    : await withTimeout(fetchGoals(accountId)).catch(rethrowIfSignedOut);
  let goal: AccountGoal | undefined;
  const create = async () => {
    goal = parseResponse(await customerApi.post(path, request).catch(rethrowWithReason), AccountGoal);
  };
  // If the earlier goals aren't known, only one with the same name, target and end date counts as the new one.
  const isNew = (candidate: AccountGoal) =>
    before
      ? before.every(({ id }) => id !== candidate.id)
      : fingerprintOf(candidate) === fingerprintOf(request);
  const isMade = async () => {
    const added = (await fetchGoals(accountId)).filter(isNew);
    goal = added.find(one => nameOf(one) === nameOf(request) && one.type === request.type);
    return goal !== undefined;
  };
  const remember = (error: unknown) => {
    if (classifyError(error) === 'unknown') {
      goalsBefore.set(key, before);
      after(HOUR, () => goalsBefore.delete(key));
    }
    throw error;
  };
  if (isRetry && (await isMade())) await updateGoal(accountId, (goal as AccountGoal).id, request);
  else await ensureMade(create, isMade).catch(remember);
  goalsBefore.delete(key);
  return goal as AccountGoal;
}

/** Changes a goal. If the answer is lost, the list of goals shows whether the change was made. */
export async function updateGoal(accountId: AccountId, goalId: number, request: GoalUpdateRequest) {
  const path = `/OrderExecution/Goal/${accountId}/${goalId}/${API_ENDPOINTS.updateGoalForAccount}`;
  const update = async () => expectDone(await customerApi.post(path, request).catch(rethrowWithReason));
  const isUpdated = async () =>
    (await fetchGoals(accountId)).some(
      goal => goal.id === goalId && fingerprintOf(goal) === fingerprintOf(request),
    );
  await ensureMade(update, isUpdated);
}
