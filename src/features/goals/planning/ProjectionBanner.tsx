import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { formatDateYear } from '#/core/dateDisplay';
import { changeDate } from '#/core/dates';
import { shorthandFormatter } from '#/core/money';
import { useRested } from '#/core/useRested';
import { type Amounts, achievementOf, type GrowthFigures, projectedValue } from '../goalMath';

interface ProjectionBannerProps {
  growth: GrowthFigures;
  invested: Amounts;
  target: number;
  months: number;
}

/** Whether the amounts are likely to reach the goal. It waits until the customer has typed them. */
export function ProjectionBanner({ growth, invested, target, months }: ProjectionBannerProps) {
  const { t } = useTranslation();
  const projected = useRested(projectedValue(growth, invested));
  const { isReached, shortfall } = achievementOf(projected, target);
  const goalYear = formatDateYear(changeDate(months, 'month'));
  return (
    <Box
      aria-live="polite"
      backgroundColor={isReached ? 'successTextColor' : 'balanceRedColor'}
      style={styles.banner}
    >
      <Text
        variant="text14"
        color="whiteText"
        {...testID(testIds.goalPlanningFlow.goal_set_invest_options_invest_reach_text)}
      >
        {t(isReached ? 'goal.will_achive_goal' : 'goal.with_investment')}
        <Text variant="text14Bold" color="whiteText">
          {isReached ? `${goalYear} ` : t('goal.may_miss', { amount: shorthandFormatter(shortfall) })}
        </Text>
        {!isReached && t('goal.may_achive', { goalYear })}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  banner: { padding: spacing.spacing16, borderRadius: borderRadii.radius12 },
});
