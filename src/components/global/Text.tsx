import {
  Text as NativeText,
  type TextProps as NativeTextProps,
  StyleSheet,
  type TextStyle,
} from 'react-native';
import { colors } from './theme/colors';
import { resolveStyle, type ThemedStyle } from './theme/resolveStyle';
import { scale } from './theme/scale';
import { type TextVariant, textVariants } from './theme/textVariants';

type Typography = Pick<TextStyle, 'textAlign' | 'lineHeight' | 'fontSize' | 'fontWeight' | 'letterSpacing'>;

export interface TextProps extends Omit<NativeTextProps, keyof ThemedStyle>, ThemedStyle, Typography {
  variant: TextVariant;
}

/** For members that have a variant of their own. */
export type TextOptions = Partial<TextProps>;

const INDIAN_LETTERS = /[\u0900-\u0D7F]/;

/** Their strokes run together below this size. */
const SMALLEST = scale(10);

/** What a style has below a text, however it says so. */
function below(side: 'margin' | 'padding', style: TextStyle) {
  const size = style[`${side}Bottom`] ?? style[`${side}Vertical`] ?? style[side];
  return typeof size === 'number' ? size : 0;
}

/**
 * What Indian letters need: the signs under Telugu and Kannada ones reach lower than our lines do, and would be cut off.
 * Their room moves nothing else, so that a figure stands level with its neighbour, whose label may be in Latin letters.
 */
function roomForSigns(style: TextStyle): TextStyle {
  const { fontSize = 14 } = style;
  const room = Math.ceil(fontSize * 0.16);
  return {
    paddingBottom: below('padding', style) + room,
    marginBottom: below('margin', style) - room,
    ...(fontSize < SMALLEST && { fontSize: SMALLEST, lineHeight: scale(15) }),
  };
}

/** A text in one of the theme's styles. Its own properties win over the variant, `style` over both. */
export function Text({ variant, style, ...props }: TextProps) {
  const [themed, rest] = resolveStyle(props);
  // A variant that the theme lacks sets nothing, like any other name.
  const { color, ...look } = textVariants[variant] ?? textVariants.defaults;
  const variantStyle: TextStyle = color ? { ...look, color: colors[color] } : (look as TextStyle);
  const whole = [variantStyle, themed as TextStyle, style];
  const isIndian = INDIAN_LETTERS.test(String(props.children));
  return (
    <NativeText {...rest} style={isIndian ? [whole, roomForSigns(StyleSheet.flatten(whole) ?? {})] : whole} />
  );
}
