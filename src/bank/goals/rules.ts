import type { GoalInProgress, HoldingsRow } from '#/bank/portfolio/types';
import { GOAL_ITEM } from '#/core/constants';
import type { AccountGoal, GoalItem, GoalRebalancingAlert } from './types';

/** Whether a goal is one that a list shows: not the collection of unmapped holdings, not the one to leave out. */
export const checkFilterGoalsCondition = (type?: number, id?: number, excludeGoalId?: number) => ({
  isGoalTypeNotUnmapped: type !== GOAL_ITEM.UNMAPPED_GOAL,
  isGoalIdNotMatched: id !== excludeGoalId,
});

const isListed = (type?: number, id?: number, excludeGoalId?: number) => {
  const { isGoalTypeNotUnmapped, isGoalIdNotMatched } = checkFilterGoalsCondition(type, id, excludeGoalId);
  return isGoalTypeNotUnmapped && (typeof excludeGoalId !== 'number' || isGoalIdNotMatched);
};

/** The number under which the bank keeps what belongs to a goal. */
export const goalIdOf = ({ goalId, id }: Pick<GoalItem, 'goalId' | 'id'>) => goalId ?? id;

/** Each goal with its alert, if it has one. */
export const withGoalRebalancingAlerts = <Goal extends AccountGoal>(
  alerts: GoalRebalancingAlert[] = [],
  goals: Goal[],
): (Goal & GoalRebalancingAlert)[] =>
  goals.map(goal => {
    const alert = alerts.find(({ goalId }) => goalId && goalId === goal.id);
    return alert ? { ...alert, ...goal } : goal;
  });

/**
 * The customer's goals, in the order of the holdings. A goal without holdings isn't among them. Until their alerts are
 * known, nobody can say how they stand.
 */
export function joinGoals(
  rows: HoldingsRow[],
  accountGoals: AccountGoal[],
  alerts?: GoalRebalancingAlert[],
): GoalItem[] {
  const goals = new Map(accountGoals.map(goal => [goal.id, goal]));
  const joined = rows.flatMap(row => {
    const goal = goals.get(row.goalId as number);
    if (!goal) return [];
    const { goalId, goalName, goalType, totalCurrentValue, totalInvestedAmount } = row;
    const { absoluteProfitLoss, percentageProfitLoss, xirr } = row;
    return {
      ...goal,
      goalId,
      name: goalName,
      goalType,
      totalCurrentValue,
      totalInvestedAmount,
      absoluteProfitLoss,
      percentageProfitLoss,
      xirr,
    };
  });
  if (!alerts) return joined.map(goal => ({ ...goal, isOutlookUnknown: true }));
  return withGoalRebalancingAlerts(alerts, joined);
}

/** A missing amount is neither above nor below another. */
const amount = (value?: number | null) => value ?? Number.NaN;

export const isAchieved = ({ totalCurrentValue, targetAmount }: GoalItem) =>
  amount(totalCurrentValue) >= amount(targetAmount);

/** The collection of what belongs to no goal, which lists and pages treat in their own way. */
export const isUnmapped = ({ type }: Pick<GoalItem, 'type'>) => type === GOAL_ITEM.UNMAPPED_GOAL;

/** What belongs to no goal never reaches one. */
export const isBelowTarget = (goal: GoalItem) =>
  isUnmapped(goal) || amount(goal.totalCurrentValue) < amount(goal.targetAmount);

export const needsAttention = (goal: GoalItem) => Boolean(goal.isAlertActive) && isBelowTarget(goal);

/** How far a goal has come: 1 is its target. Without a target it hasn't begun. */
export const progressOf = ({ totalCurrentValue, targetAmount }: GoalItem) =>
  targetAmount ? (totalCurrentValue ?? 0) / targetAmount : 0;

/** The goals that a list shows, and the order in which it shows them: what needs the customer comes first. */
export function classifyGoals(goals: GoalItem[], inProgress: GoalInProgress[], excludeGoalId?: number) {
  const goalsList = goals.filter(({ goalType, goalId }) => isListed(goalType, goalId, excludeGoalId));
  const goalsInProgress: GoalItem[] = inProgress
    .filter(({ type, id }) => isListed(type, id, excludeGoalId))
    .map(goal => ({ ...goal, isGoalInProgress: true }));

  const achieved = goalsList.filter(isAchieved);
  const others = goalsList.filter(goal => !isAchieved(goal));
  const onTrack = others.filter(goal => !needsAttention(goal));
  const sortedGoalsData = [
    ...others.filter(needsAttention),
    ...goalsInProgress,
    ...onTrack.map(goal => (goal.isOutlookUnknown ? goal : { ...goal, isGoalOnTrack: true })),
    ...achieved.map(goal => ({ ...goal, isGoalAchieved: true })),
  ];
  return { goalsList, goalsInProgress, sortedGoalsData };
}
