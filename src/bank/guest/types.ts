import { type AddToCartRequest, cartItemFields } from '#/bank/cart/types';
import type { InvestmentParams } from '#/bank/funds/types';
import type { CreateGoalRequest } from '#/bank/goals/types';
import { array, boolean, looseObject, number, type Parser } from '#/core/schema';

/** What a guest has chosen on this phone. A choice that was discarded is an empty object. */
export interface GuestChoices {
  /** Funds. */
  MFBuy?: Partial<AddToCartRequest> & { flowFromNfo?: boolean };
  /** The goal that the funds are for. `request` creates it. */
  selectedGoal?: InvestmentParams['selectedGoal'] & {
    goalIconId?: number;
    request?: CreateGoalRequest | null;
  };
  /** A planned goal with its basket, or a model portfolio. */
  goalPlanning?: {
    cartItems?: CreateGoalRequest;
    fromModel?: boolean;
    goal_name?: string;
    goal_amount?: number;
    goal_type?: number;
    goal_cat_id?: number;
    target_months?: number;
    tenure_id?: number;
    sip_amount?: number;
    lumpsum_amount?: number;
  };
  riskProfile?: { id?: number; name?: string; riskProfileAnswersList?: object[] };
}

const GoalRequest = looseObject({
  targetAmount: number,
  expectedCorpus: number,
  goalCategoryId: number,
  type: number,
});

/** Parses the choices that the bank has stored. It may have converted their numbers to text. */
export const GuestChoices = looseObject({
  MFBuy: looseObject({ cartItems: array(looseObject(cartItemFields)), flowFromNfo: boolean }),
  selectedGoal: looseObject({ request: GoalRequest }),
  goalPlanning: looseObject({
    cartItems: GoalRequest,
    fromModel: boolean,
    goal_amount: number,
    goal_type: number,
    goal_cat_id: number,
    target_months: number,
    tenure_id: number,
    sip_amount: number,
    lumpsum_amount: number,
  }),
}) as Parser<GuestChoices>;

/** The account to which the choices are added. */
export interface Account {
  id: number;
  /** The collection of holdings that belong to no goal. */
  unclassifiedGoal: { id: number };
}

/** What a customer still has to do before they may order funds. */
export type MissingStep = 'kyc' | 'professionalDetails' | 'riskProfile';

/** Where a customer continues with what they chose as a guest. */
export interface ResumePoint {
  open: () => void;
  /** The screen is a step that they have to take first. */
  step?: MissingStep;
  /** There was nothing to add. The customer is told so before the screen opens. */
  isAlreadyInCart?: boolean;
}
