import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { GoalCategory } from '#/core/types';
import { HatchbackCarIcon, SvgText } from '#/icons';
import { ScrollView } from '#/platform/lists';

const ids = testIds.goalPlanningFlow;

interface SelectGoalCardProps {
  subGoal: GoalCategory[];
  chosen?: GoalCategory;
  /** Called with nothing when a second tap removes the choice. */
  onChoose: (category?: GoalCategory) => void;
}

/** The categories of one kind of goal, side by side. */
export const SelectGoalCard = ({ subGoal, chosen, onChoose }: SelectGoalCardProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.row}
    contentContainerStyle={styles.cards}
  >
    {subGoal.map((category, index) => {
      const isChosen = category === chosen;
      return (
        <TouchableOpacity
          key={category.id}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => onChoose(isChosen ? undefined : category)}
          style={[styles.card, isChosen && styles.chosen]}
          {...testID(ids.goal_flow_create_select_goal_card + index)}
        >
          <Box flexDirection="row" justifyContent="space-between" gap={spacing.spacing8}>
            <Text
              variant="text14SB"
              color="primaryText"
              flexShrink={1}
              numberOfLines={1}
              {...testID(ids.goal_flow_create_goal + category.category)}
            >
              {category.category}
            </Text>
            <RadioButton
              isChecked={isChosen}
              radioBtnKey={ids.goal_flow_create_goal_radio_button + category.category}
            />
          </Box>
          {category.icon ? (
            <SvgText xml={category.icon} {...PICTURE} fallback={defaultPicture} />
          ) : (
            defaultPicture
          )}
        </TouchableOpacity>
      );
    })}
  </ScrollView>
);

const PICTURE = { width: scale(200), height: scale(145) };

// The view box scales the car down where the picture is smaller: on a narrow phone, or with larger system text.
const defaultPicture = <HatchbackCarIcon {...PICTURE} viewBox="0 0 150.745 57.284" />;

const styles = StyleSheet.create({
  // Scrolls up to the edges of the screen.
  row: { flexGrow: 0, marginHorizontal: -spacing.pageSpacing },
  cards: { gap: spacing.spacing12, paddingHorizontal: spacing.pageSpacing },
  card: {
    gap: spacing.spacing8,
    padding: spacing.spacing12,
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.radius12,
    backgroundColor: colors.mainBackground,
  },
  chosen: { borderColor: colors.primaryBtn, backgroundColor: colors.balanceBlueBox },
});
