import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { LiveRegion } from '#/components/LiveRegion';
import { changeDate } from '#/core/dates/dates';
import { formatDateYear } from '#/core/dates/formatDate';
import { useDebouncedValue } from '#/core/hooks/useDebouncedValue';
import { shorthandFormatter } from '#/core/money/money';
import { type Amounts, achievementOf, type GrowthFigures, projectedValue } from '../goalMath';

interface ProjectionBannerProps {
  growth: GrowthFigures;
  invested: Amounts;
  target: number;
  months: number;
}

/** Says whether the amounts are likely to reach the goal. Debounced: it waits until the customer stops typing. */
export function ProjectionBanner({ growth, invested, target, months }: ProjectionBannerProps) {
  const { t } = useTranslation();
  const projected = useDebouncedValue(projectedValue(growth, invested));
  if (projected === undefined) return null;
  const { isReached, shortfall } = achievementOf(projected, target);
  const goalYear = formatDateYear(changeDate(months, 'month'));
  const [start, middle, end] = isReached
    ? [t('goal.will_achive_goal'), `${goalYear} `, '']
    : [
        t('goal.with_investment'),
        t('goal.may_miss', { amount: shorthandFormatter(shortfall) }),
        t('goal.may_achive', { goalYear }),
      ];
  return (
    <LiveRegion
      announcement={start + middle + end}
      style={[
        styles.banner,
        { backgroundColor: isReached ? colors.successTextColor : colors.balanceRedColor },
      ]}
    >
      <Text
        variant="text14"
        color="whiteText"
        {...testID(testIds.goalPlanningFlow.goal_set_invest_options_invest_reach_text)}
      >
        {start}
        <Text variant="text14Bold" color="whiteText">
          {middle}
        </Text>
        {end}
      </Text>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  banner: { padding: spacing.spacing16, borderRadius: borderRadii.radius12 },
});
