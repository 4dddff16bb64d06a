import { boolean, type Infer, number, object, required, string } from '#/core/schema';

/** A goal as the customer set it. */
export const AccountGoal = object({
  id: required(number),
  name: string,
  /**
   * 1 collects the holdings without a goal, 10 is a goal that the customer defined. The others come from a category.
   */
  type: number,
  goalCategoryId: number,
  /** `icon` is SVG text. */
  goalCategory: object({ icon: string }),
  targetAmount: number,
  endDate: string,
});
export type AccountGoal = Infer<typeof AccountGoal>;

/** The collection of holdings that belong to no goal. It has an id once it exists. */
export const UnclassifiedGoal = object({ id: number });
export type UnclassifiedGoal = Infer<typeof UnclassifiedGoal>;

/** Whether a goal's holdings are still on track to reach its target. */
export const GoalRebalancingAlert = object({
  goalId: number,
  isAlertActive: boolean,
  hasCartRebalancingItems: boolean,
  hasPendingOrders: boolean,
  alertData: object({
    totalGoalHolding: number,
    totalGoalMonthlySIP: number,
    goalTargetAmount: number,
    alertInfo: object({
      /** The holdings deviate from the recommended allocation. Urgent: by far. */
      deviationAlert: boolean,
      deviationUrgentAlert: boolean,
      deviationAlertSIP: boolean,
      deviationUrgentAlertSIP: boolean,
      /** The goal is expected to miss its target. */
      shortfallAlert: boolean,
      shortfallUrgentAlert: boolean,
      sufficiencyData: object({
        /** As a fraction of the target. */
        goalReachWithCurrentInvestment: number,
        lumpsumNeeded: number,
        SIPNeeded: number,
        fvLumpsum10k: number,
        fvSIP1k: number,
        valueAtMaturity: number,
      }),
    }),
  }),
});
export type GoalRebalancingAlert = Infer<typeof GoalRebalancingAlert>;

/** A goal with its holdings, its alert and its status. Screens pass it on as `item` or `goalItem`. */
export interface GoalItem extends AccountGoal, GoalRebalancingAlert {
  /** The type that comes with the holdings. 1 means the same as in `type`. */
  goalType?: number;
  totalCurrentValue?: number;
  totalInvestedAmount?: number;
  absoluteProfitLoss?: number;
  percentageProfitLoss?: number;
  xirr?: number;
  /** At most one of these is set. If none is, and `isOutlookUnknown` isn't either, the goal needs attention. */
  isGoalAchieved?: boolean;
  isGoalOnTrack?: boolean;
  isGoalInProgress?: boolean;
  /** The bank hasn't said yet whether it needs attention. */
  isOutlookUnknown?: boolean;
}

/** A new goal, as the goal form sends it. */
export interface CreateGoalRequest {
  name: string;
  /** ISO 8601. */
  startDate: string;
  endDate: string;
  targetAmount: number;
  expectedCorpus: number;
  goalCategoryId: number;
  type: number;
}

/** A goal as the customer changed it. One without a category or an end date stays without it. */
export type GoalUpdateRequest = Pick<GoalItem, 'goalCategoryId' | 'type' | 'endDate'> &
  Omit<CreateGoalRequest, 'goalCategoryId' | 'type' | 'endDate'>;
