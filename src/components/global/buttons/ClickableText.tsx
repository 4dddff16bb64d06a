import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Text, type TextProps } from '../Text';
import testID from '../testID';
import { scale } from '../theme/scale';

interface ClickableTextProps extends Omit<TextProps, 'onPress'> {
  children?: ReactNode;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** The text's test identifier; its touch area carries the same with "_btn". */
  testIdkey?: string;
  isUnderLineRequired?: boolean;
}

/** A text that acts as a link. */
export function ClickableText({
  onPress,
  disabled,
  containerStyle,
  testIdkey,
  isUnderLineRequired = false,
  ...text
}: ClickableTextProps) {
  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={disabled ?? false}
      hitSlop={scale(5)}
      onPress={onPress}
      style={containerStyle}
      {...testID(testIdkey && `${testIdkey}_btn`)}
    >
      <Text style={isUnderLineRequired && styles.underlined} {...text} {...testID(testIdkey)} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  underlined: { textDecorationLine: 'underline', marginVertical: scale(8) },
});
