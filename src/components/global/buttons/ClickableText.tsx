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

/** A text that acts as a link. It is grey while it can't be pressed. */
export function ClickableText({
  onPress,
  disabled,
  containerStyle,
  testIdkey,
  isUnderLineRequired = false,
  color,
  ...text
}: ClickableTextProps) {
  return (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={disabled ?? false}
      hitSlop={styles.reach}
      onPress={onPress}
      style={containerStyle}
      {...testID(testIdkey && `${testIdkey}_btn`)}
    >
      <Text
        style={isUnderLineRequired && styles.underlined}
        color={disabled ? 'greyText' : color}
        {...text}
        {...testID(testIdkey)}
      />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // Enlarges the touch area of a line of text.
  reach: { top: 14, bottom: 14, left: 8, right: 8 },
  underlined: { textDecorationLine: 'underline', marginVertical: scale(8) },
});
