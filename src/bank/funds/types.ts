import type { GoalCategory } from '#/core/types';

/** A goal that is being planned; a guest's has no id yet. */
export interface NewGoal {
  id?: number;
  type?: number;
  startDate?: string | Date;
  endDate?: string | Date;
}

/**
 * The parameters that are passed from screen to screen while a customer looks for funds. Thanks to them, each order
 * ends up in the goal, basket or cart for which it was started.
 */
export interface InvestmentParams {
  flowName?: string | false;
  fromModel?: boolean;
  isDeepLink?: boolean;

  /**
   * The goal that the funds are for. The list of funds, a fund's page and the cart call it `goalItemId`. The purchase
   * form, a rebalancing and the result of an order call it `goalId`.
   */
  goalId?: number;
  goalItemId?: number;
  goalName?: string;
  goal_name?: string;
  newGoalData?: NewGoal;
  selectedGoal?: GoalCategory & { goalName?: string; goalCategoryId?: number };
  subGoal?: GoalCategory[];
  goalSipAmount?: number;
  goalLumpsumAmount?: number;
  riskProfileId?: number;
  tenureId?: number;
  basketId?: 1 | 2 | 3;
  /** The customer chooses the funds for their goal one by one, without the recommended basket. */
  isSelfJourney?: boolean;
  addSchemes?: boolean;

  /** How the list of funds opens. */
  bannerType?: string;
  bannerLabel?: string;
  instrumentCategoryId?: number[];
  instrumentAssetId?: number[];
  instrumentRecommendationType?: number[];
  mutualFundsMinSIPAmount?: number;
  mfSearchKeyword?: string;

  /** What the cart shows. */
  rebalancing?: boolean;
  transactionTypeId?: number[];
  transactionSubtypes?: number[];
  /** Orders that the customer has confirmed, and the bank has rejected. They are ticked again. */
  rejectedItemIds?: number[];
  isHoldingJourney?: boolean;
  shouldItemRefresh?: boolean;
  isKycUpdateSuccess?: boolean;

  /** Where the customer came from. */
  preLoginJourney?: boolean;
  flowFromDashboard?: boolean;
  flowFromNfo?: boolean;
  flowFromAnalytics?: boolean;
}
