import type { InvestmentParams } from '#/bank/funds/types';
import { saveFund } from '#/bank/guest/guestRecord';

/**
 * What the purchase form needs of the parameters with which the customer is looking for funds. `flowFromNfo` isn't part
 * of it: it would rule out a SIP, also for a fund that is added after a new offer. Nor is `isDeepLink`, with which the
 * form leads home instead of back.
 */
export const purchaseParams = ({
  flowName,
  fromModel,
  isSelfJourney,
  newGoalData,
  goalItemId,
  basketId,
  selectedGoal,
  subGoal,
  mutualFundsMinSIPAmount,
}: InvestmentParams) => ({
  flowName,
  fromModel,
  isSelfJourney,
  newGoalData,
  goalId: newGoalData?.id ?? goalItemId,
  basketId,
  selectedGoal,
  subGoal,
  mutualFundsMinSIPAmount,
  preLoginData: (choice: Parameters<typeof saveFund>[0]) => saveFund(choice, selectedGoal),
});
