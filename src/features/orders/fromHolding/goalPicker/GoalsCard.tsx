import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { FolioHolding } from '#/bank/portfolio/types';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { NoDataFound } from '#/components/global/notices/NoDataFound';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { dateFormats, GOAL_ITEM, HYPHEN_PLACEHOLDER } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { shorthandFormatterWithCurrency } from '#/core/money/money';
import { CustomGoalIcon, SVGCode } from '#/icons';

const ids = testIds.stpFlow.stpFlowLandingScreen.goalCardDetails;

interface GoalsCardProps {
  /** The holding's units in each goal. */
  holdingGoalList: FolioHolding[];
  selectedGoal?: FolioHolding;
  setSelectedGoal: (row: FolioHolding) => void;
}

/** The goals that a holding belongs to. The customer chooses one. */
export function GoalsCard({ holdingGoalList, selectedGoal, setSelectedGoal }: GoalsCardProps) {
  const { t } = useTranslation();
  return (
    <Box flexGrow={1} gap={spacing.spacing16}>
      <Text variant="text14SB" color="primaryText" {...testID(ids.goal_card_label1)}>
        {t('switch.following_goals_are_linked')}
      </Text>
      {holdingGoalList.length === 0 && <NoDataFound goal />}
      <Box style={styles.cards}>
        {holdingGoalList.map(row => (
          <GoalCard
            key={row.goalId ?? 0}
            row={row}
            isSelected={row === selectedGoal}
            onPress={() => setSelectedGoal(row)}
          />
        ))}
      </Box>
    </Box>
  );
}

interface GoalCardProps {
  row: FolioHolding;
  isSelected: boolean;
  onPress: () => void;
}

function GoalCard({ row, isSelected, onPress }: GoalCardProps) {
  const { t } = useTranslation();
  const { goalName, goalEndDate, goalTargetAmount, icon } = row;
  // Holdings without a goal have neither an end nor a target.
  const isGoal = row.goalType !== GOAL_ITEM.UNMAPPED_GOAL;
  const missing = isGoal ? HYPHEN_PLACEHOLDER : '';
  const picture = { width: scale(40), height: scale(40) };
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.card, isSelected && styles.selected]}
    >
      <Box flexDirection="row" justifyContent="space-between">
        {icon ? <SVGCode xml={icon} {...picture} /> : <CustomGoalIcon {...picture} />}
        <RadioButton isChecked={isSelected} />
      </Box>
      <Text variant="text14SB" color="primaryText" marginTop="spacing8" {...testID(ids.goal_card_label2)}>
        {goalName || HYPHEN_PLACEHOLDER}
      </Text>
      <Text variant="text12" color="darkGrayText" {...testID(ids.goal_card_label3)}>
        {formatDateWithCustomFormat(goalEndDate, dateFormats.DMMMYYYY_SPACE) || missing}
      </Text>
      <Text variant="text12" color="darkGrayText" marginTop="spacing8" {...testID(ids.goal_card_label6)}>
        {isGoal ? t('switch.target_amount') : ''}
      </Text>
      <Text variant="text14SB" color="primaryText" {...testID(ids.goal_card_label7)}>
        {goalTargetAmount ? shorthandFormatterWithCurrency(goalTargetAmount) : missing}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.spacing16,
  },
  card: {
    width: '47%',
    padding: spacing.spacing12,
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.radius8,
  },
  selected: { borderColor: colors.primaryColor },
});
