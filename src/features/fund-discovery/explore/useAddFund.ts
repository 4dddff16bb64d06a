import { useTranslation } from 'react-i18next';
import { getAccountID } from '#/core/account';
import { flowGoalPlanning } from '#/core/constants';
import { navigate, push, useParams } from '#/core/navigation';
import { useStore } from '#/core/store';
import { showSuccessToast } from '#/core/toasts';
import { useFetchUnclassifiedGoal } from '#/features/goals/queries';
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

/** Opens the purchase of a fund, which puts it into the cart. */
export function useAddFund() {
  const { t } = useTranslation();
  const params = useParams<'diy_journey', 'filter'>();
  const { goalItemId, ...journey } = useInvestmentJourney();
  const user = useStore(state => state.user);
  const { UnclassifiedGoalData } = useFetchUnclassifiedGoal(getAccountID(user));

  const onAddToCart = () => {
    if (journey.fromModel) showSuccessToast(t('goal.scheme_add_to_portfolio'));
    else if (journey.flowName === flowGoalPlanning) showSuccessToast(t('goal.scheme_add_to_nestora'));
  };
  return (fund: SchemeListItem, index: number) => {
    const { instrumentId } = fund;
    const { selectedGoal, subGoal, isSelfJourney, mutualFundsMinSIPAmount, addSchemes, isDeepLink } = params;
    // A guest goes on with it after the sign-up.
    useStore.setState({ preLoginInstrumentId: instrumentId });
    const open = isDeepLink ? push : navigate;
    open('sip_amount_add_to_cart', {
      instrumentId,
      selectedItem: fund,
      index,
      cartType: 'diy',
      goalId: user ? (goalItemId ?? UnclassifiedGoalData?.id) : undefined,
      ...journey,
      ...{ selectedGoal, subGoal, isSelfJourney, mutualFundsMinSIPAmount, addSchemes, isDeepLink },
      onAddToCart,
    });
  };
}
