import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n/i18n';

interface ConfirmButtonProps {
  buttonLabel: TextKey;
  buttonDescription?: TextKey;
  buttonKey: string;
  onLanguageChange: () => void;
  isLanguageUpdating?: boolean;
  isDisabled?: boolean;
}

/** The footer for the choice of a language, with a note and the button. */
export function ConfirmButton({
  buttonLabel,
  buttonDescription,
  buttonKey,
  onLanguageChange,
  isLanguageUpdating = false,
  isDisabled = false,
}: ConfirmButtonProps) {
  const { t } = useTranslation();
  return (
    <Box gap={spacing.spacing16}>
      {buttonDescription && (
        <Text
          variant="text14"
          color="infoText"
          {...testID(testIds.langChangeModalKey.select_lang_disclaimer)}
        >
          {t(buttonDescription)}
        </Text>
      )}
      <Button
        size="large"
        label={t(buttonLabel)}
        isLoading={isLanguageUpdating}
        disabled={isLanguageUpdating || isDisabled}
        onPress={onLanguageChange}
        buttonKey={buttonKey}
      />
    </Box>
  );
}
