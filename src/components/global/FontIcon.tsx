import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { defaultTheme } from './theme/theme';

// The free glyph set lacks some glyphs and spells others anew.
const GLYPHS: Record<string, string> = {
  'check-circle': 'circle-check',
  'dot-circle': 'circle-dot',
  'lock-alt': 'lock',
  'pause-circle': 'circle-pause',
  'play-circle': 'circle-play',
  'question-circle': 'circle-question',
  stars: 'star',
  'stop-circle': 'circle-stop',
  'tachometer-slowest': 'gauge',
  times: 'xmark',
  'times-circle': 'circle-xmark',
  'trash-alt': 'trash-can',
  'user-chart': 'chart-line',
  'user-headset': 'headset',
};

/** The glyphs that have an outlined drawing; the others are always solid. */
const OUTLINED = new Set(
  `circle circle-check circle-dot circle-pause circle-play circle-question circle-stop circle-xmark
   eye eye-slash file star trash-can user`.split(/\s+/),
);

export interface FontIconProps {
  name: string;
  type?: 'light' | 'regular' | 'solid';
  size?: number;
  color?: string;
  onPress?: () => void;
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
  containerStyle,
  style,
}: FontIconProps) {
  const glyph = GLYPHS[name] ?? name;
  const solid = type === 'solid' || !OUTLINED.has(glyph);
  const icon = <FontAwesome6 name={glyph} solid={solid} size={size} color={color} style={style} />;
  if (!onPress) return icon;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={12} onPress={onPress} style={containerStyle}>
      {icon}
    </TouchableOpacity>
  );
}
