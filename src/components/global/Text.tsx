import type { ReactNode } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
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

/** What Indian letters need: the signs under Telugu and Kannada ones reach lower than our lines do, and would be cut off. */
const roomFor = (children: ReactNode, fontSize = 14): TextStyle | false =>
  INDIAN_LETTERS.test(String(children)) && {
    paddingBottom: Math.ceil(fontSize * 0.16),
    ...(fontSize < SMALLEST && { fontSize: SMALLEST, lineHeight: scale(15) }),
  };

/** A text in one of the theme's styles. Its own properties win over the variant, `style` over both. */
export function Text({ variant, style, ...props }: TextProps) {
  const [themed, rest] = resolveStyle(props);
  // A variant that the theme lacks sets nothing, like any other name.
  const { color, ...look } = textVariants[variant] ?? textVariants.defaults;
  const variantStyle: TextStyle = color ? { ...look, color: colors[color] } : (look as TextStyle);
  return (
    <NativeText
      {...rest}
      style={[variantStyle, roomFor(props.children, look.fontSize), themed as TextStyle, style]}
    />
  );
}
