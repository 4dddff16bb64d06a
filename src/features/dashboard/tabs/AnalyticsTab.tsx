import { type ComponentType, useDeferredValue, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { rowsBy, useAggregatedHolding, useUnderlyingHoldingAnalytics } from '#/bank/portfolio/queries';
import type { UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { FilterPill } from '#/components/global/buttons/FilterPill';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import type { TextKey } from '#/core/i18n/i18n';
import { useStore } from '#/core/store';
import { getAccountID } from '#/core/user/account';
import { NoAnalytics } from '#/icons';
import { DebtMFCard } from '../analytics/DebtMFCard';
import { EquityMFCard } from '../analytics/EquityMFCard';
import { OverAllCard } from '../analytics/OverAllCard';
import { TotalAmountView } from '../analytics/TotalAmountView';
import { TabQueryGate } from '../TabQueryGate';

const { pages, channel } = analyticsKeys;

interface View {
  titleKey: TextKey;
  Card: ComponentType<{ analytics: UnderlyingHoldingAnalytics }>;
  /** The weight of the largest security. If it is missing, there is nothing to draw. */
  largest: (analytics: UnderlyingHoldingAnalytics) => number | undefined;
  /** For a view of one kind of asset: the bank's name for it, and its label. */
  asset?: { name: string; labelKey: TextKey };
}

const VIEWS: View[] = [
  {
    titleKey: 'common.over_all',
    Card: OverAllCard,
    largest: ({ overAllAggregateExposure }) => overAllAggregateExposure?.[0]?.overallExposure,
  },
  {
    titleKey: 'common.equity',
    Card: EquityMFCard,
    largest: ({ equityAggregateExposure }) => equityAggregateExposure?.[0]?.equityExposure,
    asset: { name: 'Equity', labelKey: 'dashboard.equity_holdings' },
  },
  {
    titleKey: 'common.debt',
    Card: DebtMFCard,
    largest: ({ debtAggregateExposure }) => debtAggregateExposure?.[0]?.debtExposure,
    asset: { name: 'Debt', labelKey: 'dashboard.debt_holdings' },
  },
];

/** The securities inside the customer's funds. */
export function AnalyticsTab() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const holdings = useAggregatedHolding(user?.id, accountId);
  const { holdingAnalyticsData, ...load } = useUnderlyingHoldingAnalytics(user?.id, accountId);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Analytics, channel.Dashboard);
  const [selected, setSelected] = useState(VIEWS[0]);
  // The pill reacts to the touch at once. The charts follow.
  const { Card, largest, asset } = useDeferredValue(selected);

  if (!holdingAnalyticsData) return <TabQueryGate queries={[load]} />;
  if (holdingAnalyticsData.overAllAggregateExposure.length === 0) return <NoAnalyticsView />;

  return (
    <Box paddingVertical="spacing10">
      <Box style={styles.pills}>
        {VIEWS.map(pill => (
          <FilterPill
            key={pill.titleKey}
            label={t(pill.titleKey)}
            isSelected={pill === selected}
            onPress={() => {
              handleClickEvent(t(pill.titleKey));
              setSelected(pill);
            }}
          />
        ))}
      </Box>
      {asset && (
        <TotalAmountView
          labelKey={asset.labelKey}
          total={rowsBy('user', holdings.aggregatedData)[0]?.totalCurrentValue}
          weight={
            holdingAnalyticsData.overallMFAssetDistribution?.find(
              ({ analyticsAssetName }) => analyticsAssetName === asset.name,
            )?.totalWeight
          }
        />
      )}
      {Boolean(largest(holdingAnalyticsData)) && <Card analytics={holdingAnalyticsData} />}
    </Box>
  );
}

function NoAnalyticsView() {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" padding="spacing20">
      <NoAnalytics width={scale(240)} height={scale(160)} />
      <Text
        variant="text14"
        color="darkGrayText"
        textAlign="center"
        marginTop="spacing14"
        {...testID(testIds.dashboardFlow.analyticsTab.no_analytics_text)}
      >
        {t('common.no_Analytics_to_show')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scale(8),
    marginHorizontal: spacing.spacing20,
    marginVertical: scale(10),
  },
});
