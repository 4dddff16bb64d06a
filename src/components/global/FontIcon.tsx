import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { glyphOf } from './glyphs';
import { defaultTheme } from './theme/theme';

interface FontIconProps {
  name: string;
  type?: 'light' | 'regular' | 'solid';
  size?: number;
  color?: string;
  onPress?: () => void;
  /** What a press does, for those who hear the screen. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
}

/** A glyph, tappable when it is given something to do. */
export default function FontIcon({
  name,
  type = 'regular',
  size = 16,
  color = defaultTheme.colors.primaryText,
  onPress,
  accessibilityLabel,
  containerStyle,
  style,
}: FontIconProps) {
  const icon = <FontAwesome6 {...glyphOf(name, type)} size={size} color={color} style={style} />;
  if (!onPress) return icon;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={12}
      onPress={onPress}
      style={containerStyle}
    >
      {icon}
    </TouchableOpacity>
  );
}
