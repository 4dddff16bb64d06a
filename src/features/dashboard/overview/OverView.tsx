import { useGoalsList } from '#/bank/goals/queries';
import {
  useAggregatedHolding,
  useAggregatedTab,
  useDashboardTopLevel,
  useUnderlyingHoldingAnalytics,
} from '#/bank/portfolio/queries';
import { Box } from '#/components/global/Box';
import { SectionErrorBoundaries } from '#/components/global/layout/SectionErrorBoundaries';
import { TapShield } from '#/components/global/TapShield';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useOnNavigationFocus } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { InvestmentDetail } from '#/features/allocation/InvestmentDetail';
import { useGetPendingRequests } from '#/features/family/queries';
import { SipCalendar } from '#/features/systematicPlans/SipCalendar';
import { useIsAmountVisible } from '../header/useAmountVisibility';
import { TabQueryGate } from '../TabQueryGate';
import { InvestmentGoal } from '../tabs/InvestmentGoal';
import { NoSipView } from './NoSipView';
import { OrderUnderProcess } from './OrderUnderProcess';
import { PendingRequestCard } from './PendingRequestCard';

const { channel, pages, cta } = analyticsKeys;

interface OverViewProps {
  /** Opens another of the dashboard's tabs. */
  onIndexChange: (index: number) => void;
}

/** The dashboard's first tab: open tasks, plans, goals and allocations. */
export function OverView({ onIndexChange }: OverViewProps) {
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const isAmountVisible = useIsAmountVisible();
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Overview, channel.Dashboard);

  const holdings = useAggregatedHolding(user?.id, accountId);
  const { marketAggregratedValue } = useAggregatedTab(user?.id, accountId);
  const { holdingAnalyticsData } = useUnderlyingHoldingAnalytics(user?.id, accountId);
  const { pendingRequests, refetch: refetchRequests } = useGetPendingRequests(user?.id);
  const topLevel = useDashboardTopLevel(user?.id, accountId, true);
  // Here, so that the goals load together with the rest.
  const goals = useGoalsList();

  useOnNavigationFocus(() => {
    topLevel.refetch({ cancelRefetch: false });
    refetchRequests({ cancelRefetch: false });
    useStore.getState().setCurrentChannel(channel.Dashboard);
  });

  if (!topLevel.dashboardTopLevelData || !holdings.aggregatedData) {
    return <TabQueryGate queries={[topLevel, holdings]} />;
  }

  const { systematicData, pendingTxnData } = topLevel.dashboardTopLevelData;
  const sip = systematicData?.sip;
  const requests = pendingRequests?.parents ?? [];
  const areOrdersPending = pendingTxnData !== undefined && pendingTxnData.totalPendingCount !== 0;
  const hasSips = Boolean(sip?.activeCount || sip?.pauseCount);
  const startSip = () => {
    handleClickEvent(cta.StartSip);
    pushOnce('diy_journey', { screen: 'filter' });
  };

  return (
    <Box marginVertical="spacing10">
      <SectionErrorBoundaries>
        {requests.length > 0 && <PendingRequestCard requests={requests} />}
        {areOrdersPending && (
          <OrderUnderProcess pendingData={pendingTxnData} orderPending isAmountVisible={isAmountVisible} />
        )}
        {sip && hasSips ? (
          <SipCalendar sipData={sip} hideCalendarToggleBtn showArrow isAmountVisible={isAmountVisible} />
        ) : (
          <NoSipView handleStartSIP={startSip} />
        )}
        <InvestmentGoal goals={goals} onIndexChange={onIndexChange} />
        <InvestmentDetail
          productAssetChartData={marketAggregratedValue}
          overallAssetDistributionfromCategory={holdingAnalyticsData?.overallAssetDistributionfromCategory}
        />
      </SectionErrorBoundaries>
      {/* The other cards move when a family request comes or goes, or when the bank reports a new order or SIP. */}
      <TapShield key={[requests.length, areOrdersPending, hasSips].join()} />
    </Box>
  );
}
