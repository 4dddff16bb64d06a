import { useTranslation } from 'react-i18next';
import type { DepositNominee } from '#/bank/nominees/types';
import { Box } from '#/components/global/Box';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Note } from '#/components/global/notices/Note';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';

const ids = testIds.fdFlow;

interface NomineeQuestionProps {
  answer?: 'Yes' | 'No';
  nominee?: DepositNominee;
  isDisabled: boolean;
  onYes: () => void;
  onNo: () => void;
  /** The end of the radio buttons' test identifiers. */
  titleKey: string;
}

/** Asks for a nominee of the deposit. An answer is required, but it may be "none". */
export function NomineeQuestion({
  answer,
  nominee,
  isDisabled,
  onYes,
  onNo,
  titleKey,
}: NomineeQuestionProps) {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <Text variant="text14SB" color="primaryText">
        {t('fd.nominee_consent')}
      </Text>
      <Box flexDirection="row" gap={32}>
        <Box {...testID(ids.review_order_nominee_radio_button_container_yes)}>
          <RadioButton
            label={t('common.yes')}
            isChecked={answer === 'Yes'}
            isSelectionDisabled={isDisabled}
            onPress={onYes}
            radioBtnKey={ids.review_order_nominee_radio_button_yes + titleKey}
          />
        </Box>
        <Box {...testID(ids.review_order_nominee_radio_button_container_no)}>
          <RadioButton
            label={t('common.no')}
            isChecked={answer === 'No'}
            isSelectionDisabled={isDisabled}
            onPress={() => answer !== 'No' && onNo()}
            radioBtnKey={ids.review_order_nominee_radio_button_no + titleKey}
          />
        </Box>
      </Box>
      {answer === 'Yes' && (
        <Box flexDirection="row" justifyContent="space-between" gap={16}>
          <Text variant="text14M" color="primaryText" flexShrink={1} {...testID(ids.review_order_label9)}>
            {nominee?.name}
          </Text>
          <ClickableText
            variant="text14SB"
            color="primaryColor"
            disabled={isDisabled}
            onPress={onYes}
            testIdkey={ids.review_order_clickable_text_nominee}
          >
            {t('goal.change')}
          </ClickableText>
        </Box>
      )}
      {answer === 'No' && <Note tone="caution">{t('fd.no_nominee_consent_banner')}</Note>}
    </Box>
  );
}
