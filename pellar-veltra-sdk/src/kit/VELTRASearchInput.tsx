import { type ImageSourcePropType, StyleSheet, TextInput } from 'react-native';
import { Box } from '#/components/packages/Box';
import { getFontScale, MAX_FONT_SCALE } from '#/components/packages/fontScale';
import { Text } from '#/components/packages/Text';
import { useControlSize, useSdkTheme } from '#/components/packages/theme';
import { Image } from '#/platform/Image';
import { getTestIdProps, TestID } from '../settings/testIds';
import { renderIcon } from './renderIcon';

interface SearchInputProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  label?: string;
  subtitle?: string;
  leftIcon?: ImageSourcePropType;
  rightIcon?: ImageSourcePropType;
  testId?: string;
}

/** The search field of a list. */
export function VELTRASearchInput({
  value,
  onChangeText,
  placeholder,
  label,
  subtitle,
  leftIcon,
  rightIcon,
  testId = TestID.textInput,
}: SearchInputProps) {
  const { theme, scale } = useSdkTheme();
  const { NEUTRAL } = theme.colors;
  const size = { width: scale(20), height: scale(20) };
  const minHeight = useControlSize(48);
  return (
    <Box marginBottom={10}>
      {label !== undefined && (
        <Box
          zIndex={1}
          alignSelf="flex-start"
          marginHorizontal={10}
          paddingHorizontal={5}
          backgroundColor="SHADES.DEFAULT"
          style={styles.onBorder}
        >
          <Text font="semibold" size="xsmall" style={styles.label} {...getTestIdProps(`${testId}_title`)}>
            {label}
          </Text>
        </Box>
      )}
      <Box
        flexDirection="row"
        alignItems="center"
        paddingHorizontal={10}
        gap={14}
        style={{
          minHeight,
          borderWidth: 1,
          borderRadius: 8,
          borderColor: NEUTRAL[400],
        }}
      >
        {leftIcon ? <Image source={leftIcon} style={size} /> : renderIcon(theme.dark, 'SearchIcon', size)}
        <TextInput
          accessibilityLabel={label ?? placeholder}
          value={value}
          onChangeText={onChangeText}
          autoCorrect={false}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          placeholder={placeholder}
          placeholderTextColor={NEUTRAL[500]}
          testID={testId}
          style={{
            ...theme.fonts.regular,
            fontSize: theme.style.paragraph.small.fontSize,
            flex: 1,
            minWidth: 0,
            alignSelf: 'stretch',
            paddingVertical: 12,
            color: NEUTRAL[900],
          }}
        />
        {rightIcon && <Image source={rightIcon} style={size} />}
      </Box>
      {subtitle !== undefined && (
        <Box paddingTop={5}>
          <Text size="xsmall" color="NEUTRAL.500" {...getTestIdProps(`${testId}_description`)}>
            {subtitle}
          </Text>
        </Box>
      )}
    </Box>
  );
}

const LINE = 14;

const styles = StyleSheet.create({
  label: { lineHeight: LINE },
  // The border runs through the middle of the label's last line.
  onBorder: { marginBottom: (-LINE / 2) * getFontScale() },
});
