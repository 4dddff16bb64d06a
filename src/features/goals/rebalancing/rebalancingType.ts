import type { GoalItem } from '#/bank/goals/types';
import { INVESTMENT_LIMITS } from '../goalMath';

/** What a goal needs: 1 more money, 2 another spread of it, 3 both. 0: its alerts leave that open. */
export type RebalancingType = 0 | 1 | 2 | 3;

export function rebalancingTypeOf({ alertData }: GoalItem): RebalancingType {
  const { deviationAlert, deviationAlertSIP, shortfallAlert } = alertData?.alertInfo ?? {};
  const strays = deviationAlert || deviationAlertSIP;
  if (strays) return shortfallAlert ? 3 : 2;
  return shortfallAlert ? 1 : 0;
}

/**
 * Whether a goal can be brought to its model. Where only the spread is wrong, the part that is wrong must be large
 * enough for a model; what more money is needed for is judged once that is known.
 */
export function canBeRebalanced(goal: GoalItem): boolean {
  const { totalGoalHolding = 0, totalGoalMonthlySIP = 0, alertInfo = {} } = goal.alertData ?? {};
  const fallsShort = alertInfo.shortfallAlert || alertInfo.shortfallUrgentAlert;
  const holdingsAlert = alertInfo.deviationAlert || alertInfo.deviationUrgentAlert || fallsShort;
  const sipsAlert = alertInfo.deviationAlertSIP || alertInfo.deviationUrgentAlertSIP || fallsShort;
  if (rebalancingTypeOf(goal) !== 2) return Boolean(holdingsAlert || sipsAlert);
  return Boolean(
    (holdingsAlert && totalGoalHolding >= INVESTMENT_LIMITS.lumpsum.min) ||
      (sipsAlert && totalGoalMonthlySIP >= INVESTMENT_LIMITS.sip.min),
  );
}
