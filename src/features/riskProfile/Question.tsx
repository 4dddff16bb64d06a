import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { LabelPill } from '#/components/global/lists/LabelPill';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { RiskProfilePossibleAnswer, RiskProfileQuestion } from './types';

interface QuestionProps {
  question: RiskProfileQuestion;
  number: number;
  count: number;
}

export const Question = ({ question, number, count }: QuestionProps) => (
  <>
    <LabelPill label={`Question ${number}/${count}`} textTestId={`Question${number}`} />
    <Text
      accessibilityRole="header"
      variant="text20SB"
      color="primaryText"
      marginVertical="spacing16"
      {...testID(testIds.riskProfileFlow.risk_profile_evaluation.questions_screen_title)}
    >
      {question.question}
    </Text>
  </>
);

interface AnswersListProps {
  possibleAnswers: RiskProfilePossibleAnswer[];
  selectedAnswer?: number;
  disabled: boolean;
  onSelect: (answer: RiskProfilePossibleAnswer, index: number) => void;
}

export const AnswersList = ({ possibleAnswers, selectedAnswer, disabled, onSelect }: AnswersListProps) => (
  <Box accessibilityRole="radiogroup" gap={spacing.spacing12}>
    {possibleAnswers.map((answer, index) => (
      <TouchableOpacity
        key={answer.id}
        accessibilityRole="radio"
        aria-checked={answer.id === selectedAnswer}
        disabled={disabled}
        onPress={() => onSelect(answer, index)}
        style={styles.answer}
      >
        <Text variant="text14" color="primaryText" flex={1}>
          {answer.answer}
        </Text>
        <RadioButton isChecked={answer.id === selectedAnswer} />
      </TouchableOpacity>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing12,
    padding: spacing.spacing16,
    borderWidth: 1,
    borderColor: colors.cardBorderColor,
    borderRadius: borderRadii.radius12,
  },
});
