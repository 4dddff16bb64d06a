import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { goalIdOf, isBelowTarget, needsAttention } from '#/bank/goals/rules';
import type { GoalItem } from '#/bank/goals/types';
import {
  useAggregatedHolding,
  useDashboardTopLevel,
  useUnderlyingHoldingAnalytics,
} from '#/bank/portfolio/queries';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { SectionErrorBoundaries } from '#/components/global/layout/SectionErrorBoundaries';
import { QueryGate } from '#/components/global/notices/QueryGate';
import { Spinner } from '#/components/global/notices/Spinner';
import { InvestMoreModal } from '#/components/global/sheets/InvestMoreModal';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { InvestmentDetail } from '#/features/allocation/InvestmentDetail';
import { SipCalendar } from '#/features/systematicPlans/SipCalendar';
import { ScrollView } from '#/platform/lists';
import { GoalOverviewCard } from './GoalOverviewCard';
import { GoalRebalancingCard } from './GoalRebalancingCard';
import { goalPages } from './goalPages';
import { sipSummaryOf } from './sipSummary';

/** A goal's key figures: its value, its SIPs and its asset allocation. */
export function GoalOverviewTab({ item }: { item: GoalItem }) {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const goalId = goalIdOf(item);
  const { aggregatedData, ...holdings } = useAggregatedHolding(user?.id, accountId, goalId);
  const { holdingAnalyticsData } = useUnderlyingHoldingAnalytics(user?.id, accountId, goalId);
  const topLevel = useDashboardTopLevel(user?.id, accountId, true);
  const sipData = sipSummaryOf(topLevel.dashboardTopLevelData, goalId);
  const [isInvestingMore, setIsInvestingMore] = useState(false);
  const { tracking } = goalPages(item);
  const { handleClickEvent } = useHandleAdobeEvents(tracking);
  const investMore = () => {
    handleClickEvent(analyticsKeys.cta.Invest_Now);
    setIsInvestingMore(true);
  };

  return (
    <QueryGate hasPicture={false} queries={[holdings]} data={aggregatedData}>
      {products => (
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          <SectionErrorBoundaries>
            {needsAttention(item) && <GoalRebalancingCard item={item} sipData={sipData} />}
            <GoalOverviewCard item={item} />
            {sipData?.activeCount || sipData?.pauseCount ? (
              <SipCalendar
                sipData={sipData}
                hideCalendarToggleBtn
                showArrow
                trackingPage={tracking}
                goalId={goalId}
              />
            ) : (
              topLevel.isLoading && <Spinner />
            )}
            <InvestmentDetail
              productAssetChartData={products}
              overallAssetDistributionfromCategory={
                holdingAnalyticsData?.overallAssetDistributionfromCategory
              }
            />
            {isBelowTarget(item) && (
              <Box style={styles.more}>
                <Text variant="text14SB" color="primaryText" flex={1}>
                  {t('dashboard_goals.go_ahead_and_invest_more')}
                </Text>
                <Button size="small" label={t('dashboard_goals.invest_more')} onPress={investMore} />
              </Box>
            )}
          </SectionErrorBoundaries>
          <InvestMoreModal
            isVisible={isInvestingMore}
            onClose={() => setIsInvestingMore(false)}
            goalId={goalId}
            goalItem={item}
          />
        </ScrollView>
      )}
    </QueryGate>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.lightTertiaryPrimary },
  content: { paddingVertical: spacing.spacing10 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    marginHorizontal: spacing.spacing20,
    marginVertical: spacing.spacing10,
    padding: spacing.spacing16,
    borderRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.folioBg,
  },
});
