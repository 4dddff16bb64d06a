import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Animation } from '#/components/global/pictures/Animation';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { customGoalId } from '#/core/constants';
import type { GoalCategory } from '#/core/types';
import { CreateYourOwnGoal, CustomGoalIcon, SvgText } from '#/icons';

interface CardViewProps {
  item: GoalCategory;
  open: (category: GoalCategory) => void;
}

/** The card for one kind of goal. The one for a custom goal has an animation. */
export function CardView({ item, open }: CardViewProps) {
  const { t } = useTranslation();
  const isCustom = item.goalType === customGoalId;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => open(item)}
      style={[styles.card, isCustom && styles.custom]}
    >
      {isCustom ? <CustomGoalPicture /> : <GoalPicture code={item.discoverIcon} />}
      <Text
        variant="text14SB"
        color={isCustom ? 'lightBlueText' : 'whiteText'}
        textAlign="center"
        numberOfLines={isCustom ? 2 : 1}
        {...testID(testIds.goalPlanningFlow.goal_plan_flow + item.goalTypeLabel)}
      >
        {isCustom ? t('goal.create_your_own_nestora') : item.goalTypeLabel}
      </Text>
    </TouchableOpacity>
  );
}

const CustomGoalPicture = () => (
  <>
    <CreateYourOwnGoal width={SIZE} height={SIZE} />
    <Animation name="Sec1_Sparkle" style={styles.sparkle} />
  </>
);

/** The bank sends the picture itself, or "CAR" if the goal has none. */
const GoalPicture = ({ code }: { code?: string }) => {
  const defaultPicture = <CustomGoalIcon type="light" width={SIZE} height={SIZE} />;
  if (!code) return null;
  return code === 'CAR' ? (
    defaultPicture
  ) : (
    <SvgText xml={code} width={SIZE} height={SIZE} fallback={defaultPicture} />
  );
};

const SIZE = scale(80);

const styles = StyleSheet.create({
  card: {
    width: '47%',
    alignItems: 'center',
    gap: spacing.spacing12,
    paddingVertical: spacing.spacing20,
    paddingHorizontal: spacing.spacing8,
    borderRadius: borderRadii.radius16,
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  custom: { borderWidth: 2, borderStyle: 'dotted', borderColor: colors.lightBlueText },
  sparkle: {
    position: 'absolute',
    top: spacing.spacing10,
    width: '90%',
    height: SIZE + spacing.spacing20,
    transform: [{ rotate: '-10deg' }],
  },
});
