import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { Separator } from '#/components/global/blanks';
import { ArrowRight } from '#/components/global/buttons/ArrowRight';
import { commonStyles } from '#/components/global/commonStyles';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { borderRadii, spacing } from '#/components/global/theme/spacing';
import { useTextOf } from '#/core/i18n';
import { createLanguageOptions } from '#/core/language';

interface SettingsRowProps {
  /** A text's key, or a ready text; the test identifiers are made from it. */
  label: string;
  subLabel?: string;
  icon?: ReactNode;
  /** Ends the title line with the name of the app's language. */
  isLanguageCTA?: boolean;
  isNewFeature?: boolean;
  /** Stands before the arrow. */
  badge?: ReactNode;
  showSeparator?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

/** A row of the app's menus. */
export function SettingsRow({
  label,
  subLabel,
  icon,
  isLanguageCTA,
  isNewFeature,
  badge,
  showSeparator = true,
  disabled = false,
  onPress,
}: SettingsRowProps) {
  const { t } = useTranslation();
  const textOf = useTextOf();
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityState={{ disabled }}
        disabled={disabled}
        onPress={onPress}
        style={[styles.row, disabled && styles.disabled]}
        {...testID(`${label}btn`)}
      >
        {icon}
        <Box flex={1}>
          <Box style={styles.titleLine}>
            <Text variant="text14SB" color="primaryText" style={styles.title} {...testID(label)}>
              {textOf(label)}
            </Text>
            {isLanguageCTA && <LanguagePill />}
            {isNewFeature && (
              <Box style={styles.newFeature}>
                <Text variant="text10SB" color="whiteText">
                  {t('common.new')}
                </Text>
              </Box>
            )}
          </Box>
          {Boolean(subLabel) && (
            <Text variant="text12" color="greyText" marginTop="spacing2" {...testID(subLabel)}>
              {textOf(subLabel as string)}
            </Text>
          )}
        </Box>
        {badge}
        <ArrowRight strokeColor={colors.primaryColor} />
      </TouchableOpacity>
      {showSeparator && <Separator marginVertical="spacing0" />}
    </>
  );
}

function LanguagePill() {
  const { i18n } = useTranslation();
  const language = createLanguageOptions().find(({ value }) => value === i18n.language);
  if (!language) return null;
  return (
    <Box style={[commonStyles.languageSettingRowCTA, styles.language]}>
      <Text variant="text12SB" color="infoText">
        {language.label}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(16), paddingVertical: scale(16) },
  disabled: { opacity: 0.4 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.spacing8 },
  title: { flexShrink: 1 },
  language: { marginLeft: 'auto' },
  newFeature: {
    paddingHorizontal: spacing.spacing6,
    paddingVertical: spacing.spacing1,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.error,
  },
});
