import type { InvestmentParams } from '#/bank/funds/types';
import { saveFund } from '#/bank/guest/guestRecord';

/**
 * What the purchase form needs of the parameters with which the customer is looking for funds. `flowFromNfo` isn't part
 * of it: it would rule out a SIP, also for a fund that is added after a new offer.
 */
export const purchaseParams = ({
  flowName,
  fromModel,
  isSelfJourney,
  newGoalData,
  goalItemId,
  basketId,
  addSchemes,
  selectedGoal,
  subGoal,
  mutualFundsMinSIPAmount,
  isDeepLink,
}: InvestmentParams) => ({
  flowName,
  fromModel,
  isSelfJourney,
  newGoalData,
  goalId: newGoalData?.id ?? goalItemId,
  basketId,
  addSchemes,
  selectedGoal,
  subGoal,
  mutualFundsMinSIPAmount,
  isDeepLink,
  preLoginData: (choice: Parameters<typeof saveFund>[0]) => saveFund(choice, selectedGoal),
});
