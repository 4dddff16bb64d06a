import { Pressable, StyleSheet } from 'react-native';
import { useLook } from '#/components/packages/theme';
import { getTestIdProps } from '../settings/testIds';
import { getIcons } from './icons';

interface CheckBoxProps {
  checked?: boolean;
  onPress?: () => void;
  testId?: string;
  /** What it is about, where no text beside it says so. */
  accessibilityLabel?: string;
}

/** A box to tick. Its owner keeps its state. */
export function CheckBox({ checked = false, onPress, testId = '', accessibilityLabel }: CheckBoxProps) {
  const { theme } = useLook();
  const { PRIMARY, SHADES } = theme.colors;
  const { check: Tick } = getIcons(theme.dark);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      hitSlop={12}
      onPress={onPress}
      style={[
        styles.box,
        { borderColor: PRIMARY.DEFAULT, backgroundColor: checked ? PRIMARY.DEFAULT : SHADES.DEFAULT },
      ]}
      {...getTestIdProps(testId)}
    >
      {checked && <Tick width={10} height={8} color={SHADES.WHITE_00} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
  },
});
