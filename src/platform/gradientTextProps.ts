import type { StyleProp, TextProps, TextStyle } from 'react-native';

interface Point {
  x: number;
  y: number;
}

export interface GradientTextProps
  extends Pick<TextProps, 'testID' | 'accessibilityLabel' | 'maxFontSizeMultiplier'> {
  text: string;
  colors: readonly string[];
  /** Fractions of the text's box. */
  start: Point;
  end: Point;
  locations?: readonly [number, number, ...number[]];
  style?: StyleProp<TextStyle>;
}
