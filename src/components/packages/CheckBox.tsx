import { Pressable } from 'react-native';
import { CheckMark } from '#/icons';
import getTestIdProps from '../global/testID';
import { useControlSize, useSdkTheme } from './theme';

export interface CheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  testId?: string;
  /** Needed where no text beside the box says what it is for. */
  accessibilityLabel?: string;
}

/** A check box. The caller manages its state. */
export function CheckBox({ checked = false, onPress, testId, accessibilityLabel }: CheckBoxProps) {
  const { theme, scale } = useSdkTheme();
  const { PRIMARY, SHADES } = theme.colors;
  const size = useControlSize(20);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      hitSlop={12}
      onPress={onPress}
      style={{
        width: size,
        height: size,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: scale(1),
        borderRadius: scale(4),
        borderColor: PRIMARY.DEFAULT,
        backgroundColor: checked ? PRIMARY.DEFAULT : SHADES.DEFAULT,
      }}
      {...getTestIdProps(testId)}
    >
      {checked && <CheckMark color={SHADES.WHITE_00} />}
    </Pressable>
  );
}
