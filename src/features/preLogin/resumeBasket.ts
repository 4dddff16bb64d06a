import type { Account, GuestChoices, WayOn } from '#/bank/guest/types';
import { isObjectEmpty } from '#/core/checks';
import { errors } from '#/core/errors';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';
import { saveRiskProfileOf } from '#/core/userData';
import { forgetMadeGoals, makeGoal } from './makeGoal';

const forgetBasket = () => useStore.setState({ preLoginGoal: false, preLoginModel: false });

/** Reopens the review of a guest's basket, for a planned goal or a model portfolio. */
export async function resumeBasket(
  { goalPlanning = {}, riskProfile }: GuestChoices,
  { id, unclassifiedGoal }: Account,
): Promise<WayOn> {
  const { user, preLoginModel, savedRiskProfile } = useStore.getState();
  const { cartItems, fromModel, goal_name, ...plan } = goalPlanning;
  if (isObjectEmpty(preLoginModel ? goalPlanning : (cartItems ?? {}))) {
    forgetBasket();
    throw new Error(errors.SomethingWentWrong);
  }
  const params = {
    ...plan,
    ...(preLoginModel ? { fromModel } : { goal_name }),
    new_goal_param: cartItems,
    goal_data: preLoginModel ? unclassifiedGoal : await makeGoal(id, cartItems),
    risk_profile_id: savedRiskProfile?.id || riskProfile?.id,
  };
  // The plan keeps its own risk profile, and so does the account.
  if (user?.primaryAccounts?.at(-1)?.riskProfileId) saveRiskProfileOf(user);
  return {
    open: () => {
      forgetBasket();
      forgetMadeGoals();
      navigate('goal_planning', { screen: 'review_investment_basket', params });
    },
  };
}
