import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { UnderlyingHoldingAnalytics } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { roundOffDecimalNumber, toFixedNumber } from '#/core/money/money';
import { AnalyticsCard } from '#/features/allocation/AnalyticsCard';
import { MarketCapIcon } from '#/icons';
import { mergeByName } from './allocations';
import { PieChartWithLabel } from './PieChartWithLabel';

const ids = testIds.dashboardFlow.analyticsTab;
const { chartColors } = defaultTheme.colorArrays;

/** A suffix that makes a colour nearly transparent. */
const FADED = '30';

interface MarketCapDistributionProps {
  marketCapDistribution: UnderlyingHoldingAnalytics['equityMarketCapDistribution'];
}

/** The customer's shares, by size of company. A tap on a slice or its name highlights it. */
export function MarketCapDistribution({ marketCapDistribution }: MarketCapDistributionProps) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState<string>();
  const buckets = mergeByName(marketCapDistribution, ({ childCapitalBucket: bucket }) =>
    bucket?.toLowerCase() === 'others' ? t('fund_details.cash_and_others') : bucket || HYPHEN_PLACEHOLDER,
  ).map(bucket => ({
    ...bucket,
    color: chartColors[bucket.firstIndex],
    toggle: () => setSelected(selected === bucket.name ? undefined : bucket.name),
  }));

  return (
    <AnalyticsCard
      Icon={MarketCapIcon}
      title={t('analytics.market_cap_distribution')}
      titleKey={ids.dashboard_flow_analytics_accordion_equity_mf_title}
    >
      <Box flexDirection="row" alignItems="center">
        <Box flex={1}>
          {buckets.map(({ name, percentage, color, toggle }, i) => (
            <PieChartLabelRow
              key={name}
              idx={i}
              name={name}
              weight={percentage}
              color={color}
              backgroundColor={name === selected ? colors.expectedRiskBg : colors.transparent}
              hideBorderTop={i === 0}
              onCardPress={toggle}
            />
          ))}
        </Box>
        {buckets.length > 0 && (
          <PieChartWithLabel
            data={buckets.map(({ name, percentage, color, toggle }) => ({
              key: name,
              value: roundOffDecimalNumber(percentage, 1),
              svg: { fill: !selected || name === selected ? color : color + FADED, onPress: toggle },
            }))}
            innerRadius="45%"
            outerRadius="95%"
            style={styles.chart}
          />
        )}
      </Box>
    </AnalyticsCard>
  );
}

interface PieChartLabelRowProps {
  idx: number;
  name: string;
  weight: number;
  color: string;
  backgroundColor: string;
  hideBorderTop: boolean;
  onCardPress: () => void;
}

const PieChartLabelRow = ({
  idx,
  name,
  weight,
  color,
  backgroundColor,
  hideBorderTop,
  onCardPress,
}: PieChartLabelRowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onCardPress}
    style={[styles.row, { backgroundColor }, hideBorderTop && styles.first]}
    {...testID(ids.market_cap + name + idx)}
  >
    <Box style={[styles.dot, { backgroundColor: color }]} />
    <Text
      variant="text12"
      color="darkGrayText"
      style={styles.name}
      {...testID(ids.dashboard_flow_analytics_accordion_equity_mf_label + idx)}
    >
      {name}
    </Text>
    <Box {...testID(ids.dashboard_flow_analytics_accordion_equity_mf_value_wrapper + idx)}>
      <Text
        variant="text12SB"
        color="primaryText"
        {...testID(ids.dashboard_flow_analytics_accordion_equity_mf_value + idx)}
      >
        {weight ? toFixedNumber(weight, 2) : 0} %
      </Text>
    </Box>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  chart: { width: scale(148), height: scale(148), marginLeft: scale(20) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(8),
    paddingVertical: scale(10),
    borderTopWidth: 1,
    borderColor: colors.lightGrayBorder,
  },
  first: { borderTopWidth: 0 },
  dot: { width: scale(12), height: scale(12), borderRadius: scale(6) },
  name: { flex: 1 },
});
