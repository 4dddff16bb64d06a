import Mask from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Text, View, type ViewStyle } from 'react-native';
import type { GradientTextProps } from './gradientTextProps';

// The library's types are made for an older React.
const MaskedView = Mask as unknown as ComponentType<{
  maskElement: ReactElement;
  style: ViewStyle;
  children: ReactNode;
}>;

/** A text filled with a gradient. */
export function GradientText({
  text,
  colors,
  start,
  end,
  locations,
  maxFontSizeMultiplier,
  style,
  ...ids
}: GradientTextProps) {
  const [first = 'black', second = first, ...others] = colors;
  return (
    <View style={{ flexDirection: 'row', flexShrink: 1 }}>
      <MaskedView
        style={{ flexShrink: 1 }}
        maskElement={
          <Text aria-hidden maxFontSizeMultiplier={maxFontSizeMultiplier} style={style}>
            {text}
          </Text>
        }
      >
        <LinearGradient colors={[first, second, ...others]} start={start} end={end} locations={locations}>
          {/* This text sizes the gradient and is read out by screen readers, which skip text without opacity. */}
          <Text
            {...ids}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            style={[style, { color: 'transparent' }]}
          >
            {text}
          </Text>
        </LinearGradient>
      </MaskedView>
    </View>
  );
}
