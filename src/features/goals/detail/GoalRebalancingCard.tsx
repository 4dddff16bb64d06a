import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { GoalItem } from '#/bank/goals/types';
import type { SystematicDateSummary } from '#/bank/plans/types';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Animation } from '#/components/global/pictures/Animation';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useHandleAdobeEvents } from '#/core/analytics/analytics';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import { RebalancingStage } from '../RebalancingStage';
import { goalPages } from './goalPages';

const { channel, cta } = analyticsKeys;
const MODULE = 'Dashboard-Goal Details';

interface GoalRebalancingCardProps {
  item: GoalItem;
  sipData: SystematicDateSummary | null;
}

/** For a goal that differs from its plan: offers to rebalance it, or shows the progress of that. */
export function GoalRebalancingCard({ item, sipData }: GoalRebalancingCardProps) {
  const { t } = useTranslation();
  const { handleClickEvent } = useHandleAdobeEvents(goalPages(item).overview);
  const { hasCartRebalancingItems = false, hasPendingOrders = false } = item;
  const hasBegun = hasCartRebalancingItems || hasPendingOrders;

  const press = () => {
    handleClickEvent(cta.Rebalance_Now);
    const { setCurrentChannel, setCurrentModule } = useStore.getState();
    setCurrentChannel(channel.Dashboard);
    setCurrentModule({ module: MODULE, pagename: MODULE, channel: MODULE });
    if (hasCartRebalancingItems) {
      pushOnce('rebalancing_pending', { goalItem: item, allowRebalancing: !hasPendingOrders });
    } else if (hasPendingOrders) pushOnce('rebalancing_pending', { goalItem: item, processing: true });
    else pushOnce('rebalancing_required_details', { goalItem: item, sipData });
  };

  const text = hasCartRebalancingItems ? 'goal.rebalance_your_goal' : 'goal.cannot_initiate_rebalancing';
  return (
    <LinearGradient
      colors={[colors.chartDotGreen, colors.baldGreen]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.card}
    >
      <Box flex={1} gap={spacing.spacing8} alignItems="flex-start">
        {hasBegun && <RebalancingStage isInCart={hasCartRebalancingItems} />}
        <Text variant="text16Bold" color="neonGreen">
          {t(hasBegun ? 'goal.rebalancing' : 'goal.rebalancing_alert')}
        </Text>
        <Text variant="text12M" color="dullRequestGreen">
          {t(hasBegun ? text : 'goal.rebalancing_tag_desc')}
        </Text>
        {hasBegun ? (
          <ClickableText variant="text14SB" color="whiteText" isUnderLineRequired onPress={press}>
            {t('goal.view_all_goals')}
          </ClickableText>
        ) : (
          <Button size="small" label={t('goal.rebalance_now')} onPress={press} />
        )}
      </Box>
      <Animation name={hasBegun ? 'Inprocess_rebalance' : 'reBalance'} size={scale(100)} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    marginHorizontal: spacing.spacing20,
    marginVertical: spacing.spacing10,
    padding: spacing.spacing16,
    borderRadius: borderRadii.cardBorderRadius,
  },
});
