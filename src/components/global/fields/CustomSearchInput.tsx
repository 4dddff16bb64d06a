import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, TextInput } from 'react-native';
import { SearchIcon } from '#/icons';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import testID from '../testID';
import { colors } from '../theme/colors';
import { font } from '../theme/fonts';
import { lineWidth, scale, scaleByWidth } from '../theme/scale';
import { borderRadii, spacing } from '../theme/spacing';

interface CustomSearchInputProps {
  searchText: string;
  handleChange: (text: string) => void;
  handleClear: () => void;
  /** Names what can be searched, where "Search" doesn't say enough. */
  placeholder?: string;
  hasGlyph?: boolean;
  /** Test identifiers. */
  keys?: Partial<Record<'box' | 'glyph' | 'text' | 'clear', string>>;
}

/** The search box above a list. */
export function CustomSearchInput({
  searchText,
  handleChange,
  handleClear,
  placeholder,
  hasGlyph,
  keys = {},
}: CustomSearchInputProps) {
  const { t } = useTranslation();
  const [focused, setFocused] = useState(false);
  return (
    <Box borderColor={focused ? 'primaryColor' : 'inactiveBorder'} style={styles.box} {...testID(keys.box)}>
      {hasGlyph && (
        <SearchIcon width={scale(20)} height={scale(20)} color={colors.greyText} {...testID(keys.glyph)} />
      )}
      <TextInput
        accessibilityLabel={t('common.search')}
        placeholder={placeholder ?? t('common.search')}
        placeholderTextColor={colors.lightPlaceHolder}
        value={searchText}
        onChangeText={handleChange}
        autoCorrect={false}
        returnKeyType="search"
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.text}
        {...testID(keys.text)}
      />
      {searchText !== '' && (
        <FontIcon
          name="times"
          type="light"
          size={scale(16)}
          color={colors.primaryText}
          onPress={handleClear}
          accessibilityLabel={t('dashboard.clear_all')}
          containerStyle={styles.clear}
          testIdKey={keys.clear}
        />
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.spacing8,
    height: scaleByWidth(48),
    paddingHorizontal: spacing.spacing16,
    borderWidth: lineWidth,
    borderRadius: borderRadii.radius26,
  },
  text: {
    flex: 1,
    height: '100%',
    padding: 0,
    ...font('semiBold'),
    fontSize: scale(14),
    color: colors.primaryText,
  },
  clear: {
    width: scale(24),
    height: scale(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadii.radiusCricle,
    backgroundColor: colors.greyBackground,
  },
});
