import { StyleSheet, TouchableOpacity } from 'react-native';
import { Box } from '#/components/global/Box';
import { RadioButton } from '#/components/global/fields/RadioButton';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { colors } from '#/components/global/theme/colors';
import { commonStyles } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { createLanguageOptions } from '#/core/i18n/language';

interface LanguageTilesProps {
  selectedLang: string;
  onLanguageChange: (code: string) => void;
  /** On a first run there is more space, so the tiles are taller. */
  isOnboardScreen?: boolean;
  isLanguageUpdating?: boolean;
}

/** The app's languages. Each tile has a greeting in its own language. */
export function LanguageTiles({
  selectedLang,
  onLanguageChange,
  isOnboardScreen = false,
  isLanguageUpdating = false,
}: LanguageTilesProps) {
  return (
    <Box accessibilityRole="radiogroup" style={styles.list}>
      {createLanguageOptions().map(({ value, label, subLabel, labelKey, subLabelKey, btnKey }) => {
        const isChosen = value === selectedLang;
        return (
          <TouchableOpacity
            key={value}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={isLanguageUpdating}
            onPress={() => onLanguageChange(value)}
            style={[commonStyles.languageChip, isChosen ? styles.chosen : styles.tile]}
          >
            <Box flex={1}>
              <Text variant="text20SB" color="infoText" {...testID(labelKey)}>
                {label}
              </Text>
              <Text
                variant="text16"
                color="infoText"
                marginTop={isOnboardScreen ? 'spacing35' : 'spacing4'}
                {...testID(subLabelKey)}
              >
                {subLabel}
              </Text>
            </Box>
            <RadioButton isChecked={isChosen} radioBtnKey={btnKey} />
          </TouchableOpacity>
        );
      })}
    </Box>
  );
}

const styles = StyleSheet.create({
  list: { gap: scale(12), paddingHorizontal: spacing.pageSpacing },
  tile: { backgroundColor: colors.mainBackground, borderColor: colors.lightGrayText },
  chosen: { backgroundColor: colors.balanceBlueBox, borderColor: colors.primaryBtn },
});
