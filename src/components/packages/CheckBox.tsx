import { Pressable } from 'react-native';
import { CheckMark } from '#/icons';
import getTestIdProps from '../global/testID';
import { useLook } from './theme';

export interface CheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  testId?: string;
  /** What it is about, where no text beside it says so. */
  accessibilityLabel?: string;
}

/** A box to tick. Its owner keeps its state. */
export function CheckBox({ checked = false, onPress, testId, accessibilityLabel }: CheckBoxProps) {
  const { theme, scale } = useLook();
  const { PRIMARY, SHADES } = theme.colors;
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      hitSlop={12}
      onPress={onPress}
      style={{
        width: scale(20),
        height: scale(20),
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
