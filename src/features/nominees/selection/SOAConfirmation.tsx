import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

const ids = testIds.depositHolding;

export type YesNo = 'Yes' | 'No';

interface SOAConfirmationProps {
  selectedValue: YesNo;
  onPressSOARadioBtn: (answer: YesNo) => void;
}

/** Asks whether the statement of account may name the nominees. */
export function SOAConfirmation({ selectedValue, onPressSOARadioBtn }: SOAConfirmationProps) {
  const { t } = useTranslation();
  return (
    <Box>
      <Text variant="text14M" color="primaryText" {...testID(ids.depoisit_nominee_display_in_acc_smt)}>
        {t('auth.above_nominee_should_be_display_of_acc')}
      </Text>
      <Box flexDirection="row" gap={32} accessibilityRole="radiogroup">
        {(['Yes', 'No'] as const).map(answer => (
          <RadioButton
            key={answer}
            label={t(answer === 'Yes' ? 'common.yes' : 'common.no')}
            isChecked={selectedValue === answer}
            onPress={() => onPressSOARadioBtn(answer)}
            radioBtnKey={ids.depoisit_nominee_display_in_acc_smt_yes}
          />
        ))}
      </Box>
    </Box>
  );
}
