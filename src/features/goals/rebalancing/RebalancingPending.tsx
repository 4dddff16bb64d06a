import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { goalIdOf } from '#/bank/goals/rules';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScreenFrame } from '#/components/global/layout/ScreenFrame';
import { Separator } from '#/components/global/layout/separators';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { spacing } from '#/components/global/theme/spacing';
import { goBack, pushOnce, useParams } from '#/core/navigation/navigation';
import { RebalancingStage } from '../RebalancingStage';
import { RebalancingHeader } from './RebalancingHeader';

/** Shown while a goal is being rebalanced: its orders are in the cart, or are being processed. */
export function RebalancingPending() {
  const { t } = useTranslation();
  const { goalItem, allowRebalancing = false, processing = false } = useParams<'rebalancing_pending'>();
  const viewCart = () =>
    pushOnce('diy_journey', {
      screen: 'investment',
      params: { rebalancing: true, goalId: goalIdOf(goalItem), shouldItemRefresh: true },
    });
  const restart = () => pushOnce('rebalancing_required_details', { goalItem });
  return (
    <ScreenFrame
      header={<RebalancingHeader />}
      footer={processing && <Button size="large" label={t('common.okay')} onPress={goBack} />}
    >
      <Box style={styles.card}>
        <RebalancingStage isInCart={!processing} />
        <Text variant="text16SB" color="primaryText">
          {t(processing ? 'goal.my_transactions' : 'goal.goal_rebalancing')}
        </Text>
        <Text variant="text14" color="greyText">
          {t(processing ? 'goal.cannot_initiate_rebalancing' : 'goal.rebalance_your_goal')}
        </Text>
        {!processing && (
          <>
            <Button size="small" label={t('common.view_cart')} onPress={viewCart} />
            <Separator />
            <Text variant="text14" color="greyText">
              {t(allowRebalancing ? 'goal.discard_cart_rebalance' : 'goal.cannot_initiate_rebalancing')}
            </Text>
            <Button
              size="small"
              type="outlined"
              label={t('goal.start')}
              disabled={!allowRebalancing}
              borderColor={allowRebalancing ? undefined : colors.buttonDisabled}
              onPress={restart}
            />
          </>
        )}
      </Box>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  card: { ...cardFrame, alignItems: 'flex-start', gap: spacing.spacing12, padding: spacing.spacing16 },
});
