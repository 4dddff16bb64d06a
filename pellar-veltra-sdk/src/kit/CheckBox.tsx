import { Pressable } from 'react-native';
import { Theme, useLook } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../settings/testIds';
import { renderIcon } from './renderIcon';

export interface CheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  testId?: string;
  theme?: Theme;
  /** What it is about, where no text beside it says so. */
  accessibilityLabel?: string;
}

/** A box to tick. Its owner keeps its state. */
export function CheckBox({
  checked = false,
  onPress,
  testId = TestID.checkbox,
  theme = Theme,
  accessibilityLabel,
}: CheckBoxProps) {
  const { scale } = useLook();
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
      {checked && renderIcon(theme.dark, 'Check', { width: 10, height: 8 })}
    </Pressable>
  );
}
