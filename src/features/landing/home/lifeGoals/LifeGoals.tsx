import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { pushOnce } from '#/core/navigation/navigation';
import { useStore } from '#/core/store';
import type { GoalCategory } from '#/core/types';
import { BlueBackground } from '../art/backdrops';
import { enterModule } from '../enterModule';
import { SectionWithBackdrop } from '../SectionWithBackdrop';
import { LifeGoalCarousel } from './LifeGoalCarousel';

const MAX_CARDS = 7;

interface LifeGoalsProps {
  data: GoalCategory[];
  goToCreateGoal: (category: GoalCategory) => void;
  goToGoalPlanList: () => void;
  sendBtnEventonCardPress: (label: string) => void;
}

/** Common goals of savers. Each starts a plan. */
export function LifeGoals({
  data,
  goToCreateGoal,
  goToGoalPlanList,
  sendBtnEventonCardPress,
}: LifeGoalsProps) {
  const { t } = useTranslation();
  const handleLargeGoalCard = (category: GoalCategory) => {
    enterModule('Goal Planning');
    if (category.goalTypeLabel) sendBtnEventonCardPress(category.goalTypeLabel);
    goToCreateGoal(category);
    useStore.getState().setCurrentChannel(analyticsKeys.channel.Goal);
  };
  return (
    <SectionWithBackdrop Backdrop={BlueBackground} firstHeight={scale(400)} style={styles.section}>
      <InvestmentHeading {...testID(testIds.homeScreen.invest_in_your_life_goals)} />
      <LifeGoalCarousel cards={data.slice(0, MAX_CARDS)} onPress={handleLargeGoalCard} />
      <Button
        label={t('home.create_goal_subtext')}
        onPress={goToGoalPlanList}
        bgColor={colors.inactiveCellColor}
        style={styles.button}
      />
      <ClickableText
        variant="text14M"
        color="whiteText"
        style={styles.link}
        onPress={() => pushOnce('goal_planning', { screen: 'nestora_benefits' })}
      >
        {t('goal.benefits_of_nestora')}
      </ClickableText>
    </SectionWithBackdrop>
  );
}

export function InvestmentHeading(props: ReturnType<typeof testID>) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" paddingHorizontal="pageSpacing" {...props}>
      <Text
        accessibilityRole="header"
        variant="text20B"
        color="pearl_white"
        textAlign="center"
        lineHeight={scale(38)}
      >
        {t('goal.invest_goals_text')}
      </Text>
      <Text variant="text12M" color="whiteText" textAlign="center">
        {t('goal.invest_goals_sub_text')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingVertical: scale(24), gap: spacing.spacing15 },
  button: { width: '90%' },
  link: { textDecorationLine: 'underline' },
});
