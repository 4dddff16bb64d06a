import type { GoalItem } from '#/bank/goals/types';
import { type Amounts, INVESTMENT_LIMITS, projectedValue } from '../goalMath';

/** The ways to invest more in a goal. */
export type InvestmentType = 'sip' | 'lumpsum' | 'custom';

/** How much a goal falls short, and what more money would change. */
export function shortfallOf(item: GoalItem, monthlySip?: number) {
  const { alertData, totalCurrentValue = 0, targetAmount } = item;
  const { sufficiencyData = {} } = alertData?.alertInfo ?? {};
  const { valueAtMaturity = 0, lumpsumNeeded = 0, SIPNeeded = 0 } = sufficiencyData;
  const target = targetAmount || alertData?.goalTargetAmount || 1;
  const needed: Amounts = { sip: SIPNeeded, lumpsum: lumpsumNeeded };
  /** What the goal has now. */
  const existing: Amounts = {
    sip: monthlySip ?? alertData?.totalGoalMonthlySIP ?? 0,
    lumpsum: totalCurrentValue,
  };
  return {
    needed,
    /** In per cent of the target. */
    reach: (sufficiencyData.goalReachWithCurrentInvestment ?? 0) * 100,
    reachWith: (additional: Amounts) => {
      const projected = projectedValue(sufficiencyData, additional);
      return projected === undefined ? undefined : ((valueAtMaturity + projected) / target) * 100;
    },
    /** Whether the new amount, together with the existing one, is enough for a model portfolio. */
    isEnough: (kind: keyof Amounts) => needed[kind] + existing[kind] >= INVESTMENT_LIMITS[kind].min,
    /** Whether the existing amounts are enough to be rebalanced without more money. */
    canRebalanceExisting:
      existing.sip >= INVESTMENT_LIMITS.sip.min || existing.lumpsum >= INVESTMENT_LIMITS.lumpsum.min,
  };
}

/** The amounts that a choice adds to the goal. */
export function amountsOf(choice: InvestmentType | undefined, needed: Amounts, custom: Amounts): Amounts {
  if (choice === 'custom') return custom;
  return {
    sip: choice === 'sip' ? needed.sip : 0,
    lumpsum: choice === 'lumpsum' ? needed.lumpsum : 0,
  };
}
