import { goalIdOf } from '#/bank/goals/rules';
import type { AccountGoal, GoalItem } from '#/bank/goals/types';

/** Goals as the dashboard shows them. Goals without holdings aren't there, so they come from the list of all goals. */
const asShown = (goals: AccountGoal[], shown: GoalItem[]): GoalItem[] =>
  goals.map(goal => shown.find(one => goalIdOf(one) === goal.id) ?? goal);

/** The goals that a holding can be moved to: all but its own, and the collection for holdings without a goal. */
export const goalsForHolding = (goals: AccountGoal[], shown: GoalItem[], currentGoalId?: number) =>
  asShown(
    goals.filter(({ id }) => id !== currentGoalId),
    shown,
  );

/** The goals for a SIP. Those that wait for their first units come first. */
export const goalsForSip = (shown: GoalItem[]) =>
  [...shown].sort((a, b) => Number(b.isGoalInProgress ?? false) - Number(a.isGoalInProgress ?? false));
