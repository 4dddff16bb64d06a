import type { Account, GuestChoices, ResumePoint } from '#/bank/guest/types';
import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { saveRiskProfileOf } from '#/core/user/userData';
import { isObjectEmpty } from '#/core/validation/checks';
import { clearCreatedGoals, createGoalOnce } from './createGoalOnce';

const clearBasket = () => useStore.setState({ preLoginGoal: false, preLoginModel: false });

/** Reopens the review of a guest's basket, for a planned goal or a model portfolio. */
export async function resumeBasket(
  { goalPlanning = {}, riskProfile }: GuestChoices,
  { id, unclassifiedGoal }: Account,
): Promise<ResumePoint> {
  const { user, preLoginModel, savedRiskProfile } = useStore.getState();
  const { cartItems, fromModel, goal_name, ...plan } = goalPlanning;
  if (isObjectEmpty(preLoginModel ? goalPlanning : (cartItems ?? {}))) {
    clearBasket();
    throw new Error(errors.SomethingWentWrong);
  }
  const params = {
    ...plan,
    ...(preLoginModel ? { fromModel } : { goal_name }),
    new_goal_param: cartItems,
    goal_data: preLoginModel ? unclassifiedGoal : await createGoalOnce(id, cartItems),
    risk_profile_id: savedRiskProfile?.id || riskProfile?.id,
  };
  // The plan keeps its own risk profile, and so does the account.
  if (user?.primaryAccounts?.at(-1)?.riskProfileId) saveRiskProfileOf(user);
  return {
    open: () => {
      clearBasket();
      clearCreatedGoals();
      navigate('goal_planning', { screen: 'review_investment_basket', params });
    },
  };
}
