import { type ComponentRef, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { latinDigits } from '#/core/i18n/latinDigits';
import { useAccessibilityHint } from '#/platform/accessibilityHint';
import { isIOS } from '#/platform/build';
import { useAnnounceForAccessibility } from '#/platform/useAnnounceForAccessibility';
import { Box } from './Box';
import { MAX_FONT_SCALE } from './fontScale';
import { Text } from './Text';
import { useSdkTheme } from './theme';

export interface InputProps
  extends Pick<
    TextInputProps,
    | 'onChangeText'
    | 'placeholder'
    | 'editable'
    | 'keyboardType'
    | 'autoComplete'
    | 'secureTextEntry'
    | 'autoFocus'
    | 'maxLength'
    | 'multiline'
    | 'numberOfLines'
    | 'enterKeyHint'
    | 'onSubmitEditing'
    | 'testID'
  > {
  value?: string;
  label?: string;
  isError?: boolean;
  errorMessage?: string;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text field with its label on the border, and an error message below. */
export function Input({
  value = '',
  label = '',
  placeholder,
  isError = false,
  errorMessage,
  editable = true,
  multiline = false,
  onChangeText,
  testID,
  style,
  containerStyle,
  ...field
}: InputProps) {
  const { theme, scale } = useSdkTheme();
  const input = useRef<ComponentRef<typeof TextInput>>(null);
  const error = isError ? errorMessage : undefined;
  useAnnounceForAccessibility(error);
  useAccessibilityHint(input, error);
  const { NEUTRAL } = theme.colors;
  const accent = isError ? 'DESTRUCTIVE.500' : value ? 'PRIMARY.500' : 'NEUTRAL.300';
  const hasLabel = multiline || (value !== '' && label !== '');
  return (
    <Box style={containerStyle}>
      <Box
        flexDirection="row"
        borderWidth={1}
        borderColor={editable ? accent : 'NEUTRAL.400'}
        borderRadius={10}
        backgroundColor="SHADES.WHITE_00"
        paddingHorizontal={6}
      >
        <TextInput
          {...field}
          // Otherwise a finger on the field that scrolls the form a little also presses the field on an iPhone.
          rejectResponderTermination={false}
          ref={input}
          onChangeText={text => onChangeText?.(field.keyboardType ? latinDigits(text) : text)}
          accessibilityLabel={label || placeholder}
          accessibilityHint={error}
          value={value}
          editable={editable}
          multiline={multiline}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          placeholder={multiline ? ' ' : placeholder}
          placeholderTextColor={NEUTRAL[900]}
          testID={testID}
          style={[
            {
              ...theme.fonts.regular,
              fontSize: theme.style.paragraph.small.fontSize,
              flex: 1,
              minWidth: 0,
              color: NEUTRAL[900],
              paddingLeft: scale(16),
              // A large font size shrinks the layout. With less padding, the label would cover the text.
              paddingVertical: Math.max(12, scale(isIOS ? 16 : 12)),
            },
            style,
            !editable && { color: NEUTRAL[400] },
          ]}
        />
      </Box>
      {hasLabel && (
        <Box
          position="absolute"
          left={18}
          paddingHorizontal={3}
          backgroundColor="SHADES.WHITE_00"
          pointerEvents="none"
          style={styles.onBorder}
        >
          <Text size="xsmall" color={editable ? accent : 'NEUTRAL.400'} style={styles.label}>
            {label}
          </Text>
        </Box>
      )}
      <Box minHeight={20}>
        <Text size="xsmall" color="DESTRUCTIVE.500" role="status" testID={testID && `${testID}_error`}>
          {error}
        </Text>
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  onBorder: { top: 1, transform: [{ translateY: '-50%' }] },
  // Only as high as its text, so that a large label doesn't reach into the field's text.
  label: { lineHeight: 14 },
});
