import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { getIcons } from '../icons';

interface VisibilityToggleProps {
  /** Whether amounts are hidden. */
  visibility?: boolean | null;
  /** Called with whether they should be hidden. */
  onPress?: (isHidden: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

/** The eye button that hides and shows amounts. */
export function VisibilityToggle({ visibility, onPress, style }: VisibilityToggleProps) {
  const { VisibilityOff, VisibilityOn } = getIcons();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={visibility ? 'Show amounts' : 'Hide amounts'}
      hitSlop={12}
      onPress={() => onPress?.(!visibility)}
      style={style}
      {...getTestIdProps(TestID.hideAmountToggle)}
    >
      {visibility ? <VisibilityOff /> : <VisibilityOn />}
    </Pressable>
  );
}
