import { createGoal } from '#/bank/goals/api';
import type { AccountGoal, CreateGoalRequest } from '#/bank/goals/types';
import { errors } from '#/core/errors';

/** Goals that were made for a choice which then couldn't be carried over. The next try goes on with them. */
const madeGoals = new Map<string, AccountGoal>();

export async function makeGoal(accountId: number, request?: object | null) {
  const key = JSON.stringify([accountId, request]);
  const goal = madeGoals.get(key) ?? (request && (await createGoal(accountId, request as CreateGoalRequest)));
  if (!goal?.id) throw new Error(errors.SomethingWentWrong);
  madeGoals.set(key, goal);
  return goal;
}

/** The choice is through: the same goal planned once more is another one. */
export const forgetMadeGoals = () => madeGoals.clear();
