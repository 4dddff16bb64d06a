import Mask from '@react-native-masked-view/masked-view';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { GradientTextProps } from './gradientTextProps';

// Its own types know an older React.
const MaskedView = Mask as unknown as ComponentType<{ maskElement: ReactElement; children: ReactNode }>;

/** A text through whose letters a gradient shows. */
export function GradientText({ text, colors, start, end, locations, style, ...ids }: GradientTextProps) {
  const [first = 'black', second = first, ...others] = colors;
  return (
    <View style={{ flexDirection: 'row' }}>
      <MaskedView
        maskElement={
          <Text aria-hidden style={style}>
            {text}
          </Text>
        }
      >
        <LinearGradient colors={[first, second, ...others]} start={start} end={end} locations={locations}>
          {/* It gives the gradient the size of the text. Screen readers read it, which pass over what has no opacity. */}
          <Text {...ids} style={[style, { color: 'transparent' }]}>
            {text}
          </Text>
        </LinearGradient>
      </MaskedView>
    </View>
  );
}
