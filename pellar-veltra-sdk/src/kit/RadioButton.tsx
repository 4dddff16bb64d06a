import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useControlSize } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';

export interface RadioButtonProps {
  active?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  label?: string;
  /** Adds a gap between the circle and its label. */
  iconLeft?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Says what it selects, if it has no visible label. */
  accessibilityLabel?: string;
}

export function RadioButton({
  active = false,
  onPress,
  disabled = false,
  label,
  iconLeft = false,
  labelStyle,
  style,
  testID = TestID.radioButton,
  accessibilityLabel = label,
}: RadioButtonProps) {
  const size = useControlSize(20);
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={active}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={[{ flexDirection: 'row', alignItems: 'center' }, style]}
    >
      <Box
        borderWidth={1}
        borderColor={disabled ? 'SHADES.DEFAULT' : active ? 'PRIMARY.500' : 'NEUTRAL.300'}
        alignItems="center"
        justifyContent="center"
        marginRight={iconLeft ? 8 : 0}
        style={{ width: size, height: size, borderRadius: size / 2 }}
        {...getTestIdProps(testID)}
      >
        {active && (
          <Box width="50%" height="50%" backgroundColor="PRIMARY.500" style={{ borderRadius: size / 4 }} />
        )}
      </Box>
      {label !== undefined && (
        <Box flexShrink={1}>
          <Text size="medium" style={labelStyle} {...getTestIdProps(`${label}_${TestID.radioButton}`)}>
            {label}
          </Text>
        </Box>
      )}
    </Pressable>
  );
}
