import { flag, needed, number, type Read, record, text } from '#/core/records';
/** A goal as the customer set it. */
export const AccountGoal = record({
  id: needed(number),
  name: text,
  /** 1 collects what belongs to no goal, 10 is one of the customer's own; the others come from a category. */
  type: number,
  goalCategoryId: number,
  /** `icon` is SVG text. */
  goalCategory: record({ icon: text }),
  targetAmount: number,
  endDate: text,
});
export type AccountGoal = Read<typeof AccountGoal>;

/** The collection of what belongs to no goal. It has an id as soon as there is one. */
export const UnclassifiedGoal = record({ id: number });

/** Whether a goal's holdings are still on the way to its target. */
export const GoalRebalancingAlert = record({
  goalId: number,
  isAlertActive: flag,
  hasCartRebalancingItems: flag,
  hasPendingOrders: flag,
  alertData: record({
    totalGoalHolding: number,
    totalGoalMonthlySIP: number,
    goalTargetAmount: number,
    alertInfo: record({
      /** The holdings stray from the recommended allocation; urgent: far. */
      deviationAlert: flag,
      deviationUrgentAlert: flag,
      deviationAlertSIP: flag,
      deviationUrgentAlertSIP: flag,
      /** The goal is heading below its target. */
      shortfallAlert: flag,
      shortfallUrgentAlert: flag,
      sufficiencyData: record({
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
export type GoalRebalancingAlert = Read<typeof GoalRebalancingAlert>;

/** A goal with its holdings, its alert and how it stands. Screens hand it on as `item` or `goalItem`. */
export interface GoalItem extends AccountGoal, GoalRebalancingAlert {
  /** As the holdings report it; 1 as in `type`. */
  goalType?: number;
  totalCurrentValue?: number;
  totalInvestedAmount?: number;
  absoluteProfitLoss?: number;
  percentageProfitLoss?: number;
  xirr?: number;
  /** At most one of these is set. A goal without any needs attention. */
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

/** A goal as the customer changed it. One that has no category, or no end, keeps it that way. */
export type GoalUpdateRequest = Pick<GoalItem, 'goalCategoryId' | 'type' | 'endDate'> &
  Omit<CreateGoalRequest, 'goalCategoryId' | 'type' | 'endDate'>;
