import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Text } from '#/components/global/Text';

interface RadioGroupProps {
  title: string;
  isYes: boolean;
  /** Called when the other answer is chosen. */
  onChange: (isYes: boolean) => void;
}

/** A question that is answered by yes or no. */
export function RadioGroup({ title, isYes, onChange }: RadioGroupProps) {
  const { t } = useTranslation();
  return (
    <Box accessibilityRole="radiogroup" accessibilityLabel={title}>
      <Text variant="text14SB" color="primaryText">
        {title}
      </Text>
      <Box flexDirection="row" gap={32} marginTop="spacing4">
        <RadioButton
          label={t('common.yes')}
          isChecked={isYes}
          onPress={() => isYes || onChange(true)}
          valueKey="common.yes"
        />
        <RadioButton
          label={t('common.no')}
          isChecked={!isYes}
          onPress={() => isYes && onChange(false)}
          valueKey="common.no"
        />
      </Box>
    </Box>
  );
}
