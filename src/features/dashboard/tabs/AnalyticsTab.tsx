import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { FilterPill } from '#/components/global/FilterPill';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics';
import { analyticsKeys } from '#/core/analyticsKeys';
import { accountIdNotFound, getAccountID } from '#/core/portfolio';
import { useStore } from '#/core/store';
import { useDataLoadRetryToast } from '#/core/useDataLoadRetryToast';
import { rowsBy, useAggregatedHolding, useUnderlyingHoldingAnalytics } from '#/features/reporting/queries';
import type { UnderlyingHoldingAnalytics } from '#/features/reporting/types';
import { NoAnalytics } from '#/icons';
import { DebtMFCard } from '../analytics/DebtMFCard';
import { EquityMFCard } from '../analytics/EquityMFCard';
import { OverAllCard } from '../analytics/OverAllCard';
import { TotalAmountView } from '../analytics/TotalAmountView';
import { TabLoader } from './TabLoader';

const { pages, channel } = analyticsKeys;

/** The funds' holdings as a whole, and their parts. A part whose largest security has no weight isn't held. */
const VIEWS = [
  {
    id: 'overall',
    titleKey: 'common.over_all',
    largest: (all: UnderlyingHoldingAnalytics) => all.overAllAggregateExposure?.[0]?.overallExposure,
    Card: OverAllCard,
  },
  {
    id: 'equityMf',
    titleKey: 'common.equity',
    largest: (all: UnderlyingHoldingAnalytics) => all.equityAggregateExposure?.[0]?.equityExposure,
    Card: EquityMFCard,
    asset: { name: 'Equity', labelKey: 'dashboard.equity_holdings' },
  },
  {
    id: 'debtMf',
    titleKey: 'common.debt',
    largest: (all: UnderlyingHoldingAnalytics) => all.debtAggregateExposure?.[0]?.debtExposure,
    Card: DebtMFCard,
    asset: { name: 'Debt', labelKey: 'dashboard.debt_holdings' },
  },
] as const;

/** What the customer's funds hold underneath. */
export function AnalyticsTab() {
  const { t } = useTranslation();
  const user = useStore(state => state.user);
  const accountId = getAccountID(user);
  const hasAccount = accountId !== accountIdNotFound;
  const holdings = useAggregatedHolding(user?.id, accountId);
  const { holdingAnalyticsData, isError, refetch } = useUnderlyingHoldingAnalytics(user?.id, accountId);
  const { handleClickEvent } = useHandleAdobeEvents(pages.Dashboard_Analytics, channel.Dashboard);
  const [view, setView] = useState<(typeof VIEWS)[number]>(VIEWS[0]);

  useDataLoadRetryToast(isError && hasAccount, refetch);
  useDataLoadRetryToast(holdings.isError && hasAccount, holdings.refetch);

  if (hasAccount && !holdingAnalyticsData) return <TabLoader />;
  if (!holdingAnalyticsData?.overAllAggregateExposure?.length) return <NoAnalyticsView />;

  const asset = 'asset' in view ? view.asset : undefined;
  const { Card } = view;
  return (
    <Box paddingVertical="spacing10">
      <Box style={styles.pills}>
        {VIEWS.map(pill => (
          <FilterPill
            key={pill.id}
            label={t(pill.titleKey)}
            isSelected={pill === view}
            onPress={() => {
              handleClickEvent(t(pill.titleKey));
              setView(pill);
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
      {Boolean(view.largest(holdingAnalyticsData)) && <Card analytics={holdingAnalyticsData} />}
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
