import type { GoalItem } from '#/bank/goals/types';
import { canBeRebalanced, rebalancingTypeOf } from './rebalancingType';

type AlertData = NonNullable<GoalItem['alertData']>;

test.each<[type: number, canBe: boolean, held: number, monthly: number, alerts: AlertData['alertInfo']]>([
  [3, true, 0, 0, { deviationAlertSIP: true, shortfallAlert: true }],
  [1, true, 0, 0, { shortfallAlert: true }],
  [0, true, 0, 0, { shortfallUrgentAlert: true }],
  [0, false, 90_000, 9000, {}],
  // The split can only be corrected if the amount is large enough.
  [2, true, 10_000, 0, { deviationAlert: true }],
  [2, false, 9999.99, 5000, { deviationAlert: true }],
  [2, true, 0, 5000, { deviationAlertSIP: true }],
  [2, false, 20_000, 4999, { deviationAlertSIP: true }],
])('type %d, possible %s: %d held, %d a month, %j', (type, canBe, held, monthly, alertInfo) => {
  const goal = {
    id: 1,
    alertData: { totalGoalHolding: held, totalGoalMonthlySIP: monthly, alertInfo },
  };
  expect([rebalancingTypeOf(goal), canBeRebalanced(goal)]).toEqual([type, canBe]);
});
