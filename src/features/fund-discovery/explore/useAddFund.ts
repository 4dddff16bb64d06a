import { useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { keepForSignUp } from '#/features/preLogin/guestRecord';
import { openPurchase } from '#/features/purchase/openPurchase';
import type { SchemeListItem } from '../fundRecord';
import type { InvestmentParams, NewGoal } from '../types';

/** What the journeys of goals and model portfolios leave behind for the screens that they don't open themselves. */
type BegunJourney = Pick<InvestmentParams, 'flowName' | 'basketId' | 'fromModel'> & { goal_data?: NewGoal };

/** What the funds are looked for: as the list was opened, else as the journey was begun. */
export function useInvestmentJourney() {
  const params = useParams<'diy_journey', 'filter'>();
  const begun: BegunJourney = useStore(state => state.investmentRouteData) ?? {};
  const rebalancedGoalId = useStore(state => state.goalRebalancingId);
  return {
    flowName: params.flowName ?? begun.flowName,
    newGoalData: params.newGoalData ?? begun.goal_data,
    basketId: params.basketId ?? begun.basketId,
    fromModel: params.fromModel ?? begun.fromModel ?? false,
    goalItemId: params.goalItemId ?? rebalancedGoalId ?? begun.goal_data?.id,
  };
}

/** Opens the purchase of a fund, which puts it into the cart and comes back here. */
export function useAddFund() {
  const params = useParams<'diy_journey', 'filter'>();
  const { goalItemId, ...journey } = useInvestmentJourney();
  const { selectedGoal, subGoal, isSelfJourney, mutualFundsMinSIPAmount, addSchemes, isDeepLink } = params;

  return (fund: SchemeListItem, index: number) => {
    const { instrumentId } = fund;
    // A guest goes on with it after the sign-up.
    useStore.setState({ preLoginInstrumentId: instrumentId });
    openPurchase({
      instrumentId,
      selectedItem: fund,
      index,
      cartType: 'diy',
      goalId: goalItemId,
      ...journey,
      ...{ selectedGoal, subGoal, isSelfJourney, mutualFundsMinSIPAmount, addSchemes, isDeepLink },
      preLoginData: choice => keepForSignUp({ MFBuy: choice, selectedGoal: withoutPictures(selectedGoal) }),
      onAddToCart: () => {},
    });
  };
}

/** The goal as the bank keeps it for a guest: its pictures are the app's own. */
const withoutPictures = (goal: InvestmentParams['selectedGoal']) =>
  goal && { ...goal, icon: undefined, discoverIcon: undefined, goalIconId: goal.goalCategoryId };
