import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import type { TextKey } from '#/core/i18n';

interface ConfirmButtonProps {
  buttonLabel: TextKey;
  buttonDescription?: TextKey;
  buttonKey: string;
  onLanguageChange: () => void;
  isLanguageUpdating?: boolean;
  isDisabled?: boolean;
}

/** The foot of a choice: what it means, and the button that makes it. */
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
    <Box style={styles.card}>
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

const styles = StyleSheet.create({
  card: {
    gap: spacing.spacing16,
    paddingTop: spacing.spacing16,
    paddingHorizontal: spacing.pageSpacing,
    borderTopWidth: 1,
    borderColor: colors.borderColor,
    borderTopLeftRadius: borderRadii.radius16,
    borderTopRightRadius: borderRadii.radius16,
    backgroundColor: colors.mainBackground,
  },
});
