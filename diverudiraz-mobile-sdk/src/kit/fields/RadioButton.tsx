import { Pressable, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface RadioButtonProps {
  label?: string;
  description?: string;
  active?: boolean;
  /** The circle stands before the text. */
  iconLeft?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

export function RadioButton({
  label = '',
  description,
  active = false,
  iconLeft = false,
  onPress,
  style,
  labelStyle,
}: RadioButtonProps) {
  const { RadioBtnActive, RadioBtnInactive } = getIcons(useSdkTheme().theme.dark);
  const Circle = active ? RadioBtnActive : RadioBtnInactive;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={active}
      hitSlop={8}
      onPress={onPress}
      style={[styles.row, style]}
      {...getTestIdProps(TestID.radioButtonClick)}
    >
      {iconLeft && <Circle />}
      <Box flexShrink={1} flexGrow={iconLeft ? 0 : 1}>
        <Text size="medium" style={labelStyle} {...getTestIdProps(`${label}_${TestID.radioButton}`)}>
          {label}
        </Text>
        {description && (
          <Text size="xsmall" color="NEUTRAL.500">
            {description}
          </Text>
        )}
      </Box>
      {!iconLeft && <Circle />}
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
