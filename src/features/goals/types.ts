/** A goal as the customer set it. */
export interface AccountGoal {
  id: number;
  name?: string;
  /** 1 collects what belongs to no goal, 10 is one of the customer's own; the others come from a category. */
  type?: number;
  goalCategoryId?: number;
  /** `icon` is SVG text. */
  goalCategory?: { icon?: string } | null;
  targetAmount?: number;
  endDate?: string;
}

/** Whether a goal's holdings are still on the way to its target. */
export interface GoalRebalancingAlert {
  goalId?: number;
  isAlertActive?: boolean;
  hasCartRebalancingItems?: boolean;
  hasPendingOrders?: boolean;
  alertData?: {
    totalGoalHolding?: number;
    totalGoalMonthlySIP?: number;
    goalTargetAmount?: number;
    alertInfo?: {
      /** The holdings stray from the recommended allocation; urgent: far. */
      deviationAlert?: boolean;
      deviationUrgentAlert?: boolean;
      deviationAlertSIP?: boolean;
      deviationUrgentAlertSIP?: boolean;
      /** The goal is heading below its target. */
      shortfallAlert?: boolean;
      shortfallUrgentAlert?: boolean;
      sufficiencyData?: {
        /** As a fraction of the target. */
        goalReachWithCurrentInvestment?: number;
        lumpsumNeeded?: number;
        SIPNeeded?: number;
        fvLumpsum10k?: number;
        fvSIP1k?: number;
        valueAtMaturity?: number;
      };
    };
  };
}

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
