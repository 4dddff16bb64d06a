import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { AccountGoal } from '#/bank/goals/types';
import { Box } from '#/components/global/Box';
import { Animation } from '#/components/global/pictures/Animation';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { GradientText } from '#/components/global/text/GradientText';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { GoalPicture } from './GoalPicture';

const ids = testIds.dashboardFlow.goalTab;

/** A goal that has reached its target. */
export function GoalAchievedCard({ item }: { item: AccountGoal }) {
  const { t } = useTranslation();
  const { name, targetAmount } = item;
  return (
    <Box style={styles.card}>
      <Animation name="goalConfetti" size={scale(90)} style={[styles.confetti, styles.left]} />
      <Animation name="goalConfetti" size={scale(90)} style={[styles.confetti, styles.right]} />
      <GoalPicture goal={item} />
      <Text
        variant="text14SemiBold"
        color="primaryColorDark"
        textAlign="center"
        {...testID(ids.dashboard_flow_goal_tab_title + name)}
      >
        {name}
      </Text>
      <Text
        variant="text12M"
        color="lightPlaceHolder"
        {...testID(ids.dashboard_flow_goal_tab_target_value + name)}
      >
        {`${t('dashboard.target')}: ${targetAmount ? shorthandFormatterWithCurrency(targetAmount) : ''}`}
      </Text>
      <GradientText
        variant="text24B"
        gradientColors={[colors.yellowGradientEnd, colors.balanceRedColor, colors.homeIconColor]}
      >
        {t('auth.congratulations')}
      </GradientText>
      <Text variant="text12M" color="successColor" textAlign="center">
        {t('goal.goal_achieved')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.spacing4,
    overflow: 'hidden',
    marginHorizontal: spacing.pageSpacing,
    marginBottom: spacing.spacing20,
    padding: spacing.spacing20,
    borderRadius: borderRadii.cardBorderRadius,
    backgroundColor: colors.mainBackground,
  },
  confetti: { position: 'absolute', top: 0, pointerEvents: 'none' },
  // Mirrored, so that the confetti flies to the card's edge on this side too.
  left: { left: 0, transform: [{ scaleX: -1 }] },
  right: { right: 0 },
});
