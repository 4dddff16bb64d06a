/*
 * Turns a menu entry into a `ListRow`: it translates the texts, derives the test identifiers and
 * chooses what follows the title and what ends the row. Everything it doesn't handle itself, such
 * as `onPress`, `disabled` and the icon, passes through `row` unchanged.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useTranslateIfKey } from '#/core/i18n/i18n';
import { createLanguageOptions } from '#/core/i18n/language';
import { Box } from '../Box';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { commonStyles } from '../theme/commonStyles';
import { borderRadii, spacing } from '../theme/spacing';
import { ListRow } from './ListRow';

interface SettingsRowProps {
  /** A translation key, or a text. The test identifiers are derived from it. */
  label: string;
  subLabel?: string;
  icon?: ReactNode;
  /** Ends the title line with the name of the app's language. */
  isLanguageCTA?: boolean;
  isNewFeature?: boolean;
  /** Shown before the arrow. */
  badge?: ReactNode;
  showSeparator?: boolean;
  disabled?: boolean;
  /**
   * Without it, `ListRow` renders a plain row with no arrow.
   */
  onPress?: () => void;
}

/** A row of the app's menus. */
export function SettingsRow({
  label,
  subLabel,
  isLanguageCTA,
  isNewFeature,
  badge,
  ...row
}: SettingsRowProps) {
  const translateIfKey = useTranslateIfKey();
  // The test identifiers use the untranslated label, so a key gives the same ones in every
  // language: `menu.help` becomes `menu.helpbtn` on the row and stays `menu.help` on the title.
  // With `isLanguageCTA`, `badge` is ignored.
  return (
    <ListRow
      title={translateIfKey(label)}
      subTitle={subLabel && translateIfKey(subLabel)}
      tag={isNewFeature && <NewFeature />}
      end={isLanguageCTA ? <LanguagePill /> : badge}
      rowTestId={`${label}btn`}
      titleTestId={label}
      subTitleTestId={subLabel}
      {...row}
    />
  );
}

function NewFeature() {
  const { t } = useTranslation();
  return (
    <Box style={styles.newFeature}>
      <Text variant="text10SB" color="whiteText">
        {t('common.new')}
      </Text>
    </Box>
  );
}

function LanguagePill() {
  const { i18n } = useTranslation();
  // The match is exact. If the current language is not among the options, for example because it
  // carries a region suffix that they lack, the row ends without a pill.
  const language = createLanguageOptions().find(({ value }) => value === i18n.language);
  if (!language) return null;
  return (
    <Box style={commonStyles.languageSettingRowCTA}>
      <Text variant="text12SB" color="infoText">
        {language.label}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  newFeature: {
    paddingHorizontal: spacing.spacing6,
    paddingVertical: spacing.spacing1,
    borderRadius: borderRadii.radius4,
    backgroundColor: colors.error,
  },
});
