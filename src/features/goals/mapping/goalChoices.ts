import { goalIdOf } from '#/bank/goals/rules';
import type { AccountGoal, GoalItem } from '#/bank/goals/types';

const MOST = 20;

/** Goals as the dashboard shows them. Those that hold nothing yet are as the customer set them. */
const asShown = (goals: AccountGoal[], shown: GoalItem[]): GoalItem[] =>
  goals.map(goal => shown.find(one => goalIdOf(one) === goal.id) ?? goal);

/** Where a holding can go: to each goal but its own, and to the collection of what belongs to none. */
export const goalsForHolding = (goals: AccountGoal[], shown: GoalItem[], currentGoalId?: number) =>
  asShown(
    goals.filter(({ id }) => id !== currentGoalId),
    shown,
  ).slice(0, MOST);

/** Where a SIP can go: to the goals of the dashboard, those that wait for their first units before the others. */
export const goalsForSip = (shown: GoalItem[]) =>
  [...shown].sort((a, b) => Number(b.isGoalInProgress ?? false) - Number(a.isGoalInProgress ?? false));
