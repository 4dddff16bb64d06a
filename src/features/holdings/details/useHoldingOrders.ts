import type { FundDetailData } from '#/bank/funds/fundRecord';
import { useFetchUnclassifiedGoal } from '#/bank/goals/queries';
import type { FolioHolding } from '#/bank/portfolio/types';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { DASHBOARD_TAB } from '#/core/constants';
import { pushOnce, replace, useParams } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { useAccountId } from '#/core/user/account';

const setOrderModule = (name: string) => {
  const { currentDashboardTabIndex, setCurrentModule } = useStore.getState();
  const tab = currentDashboardTabIndex === DASHBOARD_TAB.goals ? 'Goals-Holdings' : 'Dashboard- Holdings';
  const module = `${tab}-${name}`;
  setCurrentModule({ module, pagename: module, channel: module });
};

/** After the purchase, the cart replaces the form. The holding stays below it. */
const showCart = () =>
  replace('diy_journey', {
    screen: 'investment_cart_list',
    params: { shouldItemRefresh: true, isHoldingJourney: true, flowFromDashboard: true },
  });

/** Opens the order journeys for a holding. `existingFoilo` is true if the scheme is in a folio with this bank. */
export function useHoldingOrders(
  holding?: FolioHolding,
  fundDetails?: FundDetailData,
  existingFoilo = false,
) {
  const { goalItem: goal, isUntagged } = useParams<'holding_details'>();
  const { UnclassifiedGoalData } = useFetchUnclassifiedGoal(useAccountId());
  if (!holding?.instrumentId) return undefined;

  // A customer who comes from a goal has already chosen it.
  const isOfGoal = goal && !isUntagged;
  const { instrumentId } = holding;
  const params = { holding, fundDetails, goal, existingFoilo };
  return {
    buy() {
      setOrderModule('BUY');
      useStore.getState().setCurrentChannel(analyticsKeys.channel.Holdings);
      pushOnce('sip_amount_add_to_cart', {
        instrumentId,
        selectedItem: holding,
        goalId: UnclassifiedGoalData?.id,
        index: 1,
        cartType: 'holding',
        onAddToCart: showCart,
      });
    },
    sell() {
      const screen = isOfGoal ? 'sell' : 'select_goal';
      pushOnce('sell_journey', { screen, params: { holding, productData: holding, goal } });
    },
    switch() {
      setOrderModule('Switch');
      pushOnce('switch_journey', { screen: isOfGoal ? 'stp_switch' : 'select_goal', params });
    },
    stp() {
      setOrderModule('STP');
      pushOnce('stp_journey', { screen: isOfGoal ? 'stp' : 'select_goal', params });
    },
    swp() {
      setOrderModule('SWP');
      pushOnce('swp_journey', { screen: isOfGoal ? 'swp' : 'select_goal', params });
    },
  };
}
