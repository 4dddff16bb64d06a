import { Text, type TextStyle, View } from 'react-native';
import type { GradientTextProps } from './gradientTextProps';

/** A browser can clip a background to the shape of its text. */
export function GradientText({ text, colors, start, end, locations, style, ...ids }: GradientTextProps) {
  const angle = (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI + 90;
  const stops = colors.map((color, index) =>
    locations ? `${color} ${(locations[index] ?? 1) * 100}%` : color,
  );
  const gradientStyle = {
    backgroundImage: `linear-gradient(${angle}deg, ${stops.join(', ')})`,
    backgroundClip: 'text',
    color: 'transparent',
  } as TextStyle;
  return (
    <View style={{ flexDirection: 'row', flexShrink: 1 }}>
      <Text {...ids} style={[style, colors.length > 1 ? gradientStyle : { color: colors[0] }]}>
        {text}
      </Text>
    </View>
  );
}
