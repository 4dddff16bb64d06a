import type { GoalItem } from '#/bank/goals/types';
import { INVESTMENT_LIMITS } from '../goalMath';

/** What a goal needs: 1 more money, 2 another split, 3 both. 0 if its alerts don't say. */
export type RebalancingType = 0 | 1 | 2 | 3;

export function rebalancingTypeOf({ alertData }: GoalItem): RebalancingType {
  const { deviationAlert, deviationAlertSIP, shortfallAlert } = alertData?.alertInfo ?? {};
  const hasDeviation = deviationAlert || deviationAlertSIP;
  if (hasDeviation) return shortfallAlert ? 3 : 2;
  return shortfallAlert ? 1 : 0;
}

/**
 * Whether a goal can be rebalanced. If only its split is wrong, the part in question must be large enough for a model
 * portfolio. If it needs more money, that is checked later, when the amount is known.
 */
export function canBeRebalanced(goal: GoalItem): boolean {
  const { totalGoalHolding = 0, totalGoalMonthlySIP = 0, alertInfo = {} } = goal.alertData ?? {};
  const hasShortfall = alertInfo.shortfallAlert || alertInfo.shortfallUrgentAlert;
  const holdingsAlert = alertInfo.deviationAlert || alertInfo.deviationUrgentAlert || hasShortfall;
  const sipsAlert = alertInfo.deviationAlertSIP || alertInfo.deviationUrgentAlertSIP || hasShortfall;
  if (rebalancingTypeOf(goal) !== 2) return Boolean(holdingsAlert || sipsAlert);
  return Boolean(
    (holdingsAlert && totalGoalHolding >= INVESTMENT_LIMITS.lumpsum.min) ||
      (sipsAlert && totalGoalMonthlySIP >= INVESTMENT_LIMITS.sip.min),
  );
}
