import { useGoalsList } from '#/bank/goals/queries';
import { isUnmapped } from '#/bank/goals/rules';
import { useDashboardTmv, useGoalProductHolding } from '#/bank/portfolio/queries';
import { Box } from '#/components/global/Box';
import { scale } from '#/components/global/theme/scale';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import type { Destination } from '#/core/navigation/routes';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { useIsAmountVisible } from '../header/useAmountVisibility';
import { TabQueryGate } from '../TabQueryGate';
import { HoldingTabCards } from './HoldingTabCards';
import { type HoldingCardType, holdingCards } from './holdingCards';
import { tabStyles } from './tabStyles';
import { UnmappedInvestmentsView } from './UnmappedInvestmentsView';

const { pages, channel, cta, actions } = analyticsKeys;

/** The customer's money by product. */
export function HoldingsTab() {
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const isAmountVisible = useIsAmountVisible();
  // The header loads the totals, and retries when that fails.
  const { dashboardTmv, ...load } = useDashboardTmv(user?.id, accountId);
  const unmapped = useUnmappedInvestments();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);
  const holdingsPage = useHandleAdobeEvents(pages.Dashboard_Holdings);

  if (!dashboardTmv) return <TabQueryGate queries={[load]} />;

  const open = (linkName: string, ...destination: Destination) => {
    handleClickEvent(linkName, destination[0] === 'goal_detail' ? actions.HyperLink : actions.CTA);
    useStore.getState().setCurrentChannel(channel.Dashboard);
    pushOnce(...destination);
  };
  const openHoldings = {
    mutualFund: () => open(cta.Mutual_Fund, 'dashboard_holdings', { screen: 'mutual_fund_holdings' }),
    deposit: () => open(cta.Deposits, 'deposit'),
    demat: () => open(cta.Demat, 'demat'),
  };
  const review = () =>
    unmapped.goal && open(cta.Unmapped_Investments, 'goal_detail', { item: unmapped.goal });
  const investIn = (cardType: HoldingCardType) => {
    holdingsPage.handleClickEvent(cta.Invest_Now);
    if (cardType === 'deposit') pushOnce('fd_journey');
    else pushOnce('diy_journey', { screen: 'filter' });
  };

  return (
    <Box gap={scale(16)} style={tabStyles.page}>
      {holdingCards(dashboardTmv).map(card => (
        <HoldingTabCards
          key={card.cardType}
          card={card}
          isAmountVisible={isAmountVisible}
          onPress={openHoldings[card.cardType]}
          onInvestNow={() => investIn(card.cardType)}
        >
          {card.cardType === 'mutualFund' && unmapped.count > 0 && (
            <UnmappedInvestmentsView count={unmapped.count} onPressReviewInvestments={review} />
          )}
        </HoldingTabCards>
      ))}
    </Box>
  );
}

/** How many funds belong to no goal, and the collection that holds them. */
function useUnmappedInvestments() {
  const user = useStore(state => state.user);
  const { goalsListWithUnclassified } = useGoalsList();
  const goal = goalsListWithUnclassified.find(isUnmapped);
  const { productHoldingData } = useGoalProductHolding(
    getAccountID(user),
    user?.id,
    {},
    goal?.goalId ?? goal?.id,
  );
  const funds = productHoldingData?.calculatedHoldings?.[0]?.data ?? [];
  return { goal, count: funds.filter(({ totalCurrentValue }) => Number(totalCurrentValue) > 0).length };
}
