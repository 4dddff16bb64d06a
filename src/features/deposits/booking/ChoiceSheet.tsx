import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';

interface Choice<Value> {
  value: Value;
  label: string;
  isDisabled?: boolean;
  testIdKey: string;
}

interface ChoiceSheetProps<Value> {
  isVisible: boolean;
  title: string;
  /** Of the title, and of what stands under it. */
  titleKey?: string;
  subTitle: string;
  choices: Choice<Value>[];
  chosen?: Value;
  onChoose: (value: Value) => void;
  onConfirm: () => void;
  onClose: () => void;
  confirmKey: string;
}

/** One of a few choices that need a word of explanation. */
export function ChoiceSheet<Value extends string>({
  isVisible,
  title,
  titleKey,
  subTitle,
  choices,
  chosen,
  onChoose,
  onConfirm,
  onClose,
  confirmKey,
}: ChoiceSheetProps<Value>) {
  const { t } = useTranslation();
  return (
    <SwipeableModal
      isVisible={isVisible}
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
      handleBackButton={onClose}
    >
      <Text variant="text18SB" color="primaryText" {...testID(titleKey)}>
        {title}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        marginTop="spacing4"
        marginBottom="spacing16"
        {...testID(titleKey)}
      >
        {subTitle}
      </Text>
      {choices.map(({ value, label, isDisabled, testIdKey }) => (
        <RadioButton
          key={value}
          label={label}
          isChecked={value === chosen}
          disabled={isDisabled}
          isSelectionDisabled={isDisabled}
          onPress={() => onChoose(value)}
          radioBtnKey={testIdKey}
        />
      ))}
      <Box marginTop="spacing24">
        <Button label={t('common.confirm')} onPress={onConfirm} buttonKey={confirmKey} />
      </Box>
    </SwipeableModal>
  );
}
