import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { isUnmapped } from '#/bank/goals/rules';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Text } from '#/components/global/Text';
import { testIds } from '#/components/global/testIds';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { usePageLoad } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce, useParams } from '#/core/navigation/navigation';
import { PieAllocationsChart } from '#/features/funds/PieAllocationsChart';
import type { Allocation } from '#/features/funds/slices';
import { assetSharesOf } from './assetShares';

const ids = testIds.commonKey;

const EXPLANATIONS = {
  more: ['goal.align_your_portfolio_more_desc', 'goal.align_your_portfolio_more_desc_unmapped'],
  equal: ['goal.align_your_portfolio_equal_desc', 'goal.align_your_portfolio_equal_desc_unmapped'],
  lower: ['goal.align_your_portfolio_lower_desc', 'goal.align_your_portfolio_lower_desc_unmapped'],
} as const;

/** A goal's current asset allocation, and the recommended one. */
export function AlignYourPortfolio() {
  const { t } = useTranslation();
  const { goalItem, rebalancing, investmentType } = useParams<'align_your_portfolio'>();
  const { handleClickEvent } = usePageLoad(analyticsKeys.pages.Rebalancing_Align_your_portfolio);
  const { current, recommended, equity } = assetSharesOf(rebalancing);
  const proceed = () => {
    handleClickEvent(analyticsKeys.cta.Continue);
    pushOnce('rebalancing_transactions', { goalItem, rebalancing, investmentType });
  };
  return (
    <ScreenFrame
      contentStyle={styles.content}
      footer={<Button size="large" label={t('common.continue')} onPress={proceed} />}
    >
      <Text accessibilityRole="header" variant="text20SB" color="primaryText">
        {t('goal.align_your_portfolio')}
      </Text>
      <Text variant="text14" color="greyText">
        {t(EXPLANATIONS[equity][isUnmapped(goalItem) ? 1 : 0])}
      </Text>
      {current.some(({ percentage }) => percentage > 0) && (
        <AllocationChart
          title={t('goal.current')}
          allocations={current}
          testIDKey={ids.algin_your_porfolio_current_allocations}
        />
      )}
      {recommended.length > 0 && (
        <AllocationChart
          title={t('common.recommended')}
          allocations={recommended}
          testIDKey={ids.algin_your_porfolio_recommended_allocations}
        />
      )}
    </ScreenFrame>
  );
}

interface AllocationChartProps {
  title: string;
  allocations: Allocation[];
  testIDKey: string;
}

const AllocationChart = (props: AllocationChartProps) => (
  <Box style={styles.card}>
    <PieAllocationsChart {...props} showMax={5} />
  </Box>
);

const styles = StyleSheet.create({
  content: { gap: spacing.spacing16 },
  card: { ...cardFrame, minHeight: scale(200), overflow: 'hidden' },
});
