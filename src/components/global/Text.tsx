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

/** For components that set the variant themselves. */
export type TextOptions = Partial<TextProps>;

const INDIAN_LETTERS = /[\u0900-\u0D7F]/;

/** Below this size, the strokes of Indian scripts run together. */
const MIN_FONT_SIZE = scale(10);

/** The style's margin or padding below the text, whichever property sets it. */
function bottomSpacing(side: 'margin' | 'padding', style: TextStyle) {
  const size = style[`${side}Bottom`] ?? style[`${side}Vertical`] ?? style[side];
  return typeof size === 'number' ? size : 0;
}

/**
 * Makes room for marks below the letters of Indian scripts. In Telugu and Kannada, they reach below our line height and
 * would be cut off. The layout doesn't change, so that a number stays aligned with a Latin text beside it.
 */
function spaceForMarks(style: TextStyle): TextStyle {
  const { fontSize = 14 } = style;
  const space = Math.ceil(fontSize * 0.16);
  return {
    paddingBottom: bottomSpacing('padding', style) + space,
    marginBottom: bottomSpacing('margin', style) - space,
    ...(fontSize < MIN_FONT_SIZE && { fontSize: MIN_FONT_SIZE, lineHeight: scale(15) }),
  };
}

/** A text in one of the theme's styles. Its own properties override the variant, and `style` overrides both. */
export function Text({ variant, style, ...props }: TextProps) {
  const [themed, rest] = resolveStyle(props);
  // An unknown variant has no effect.
  const { color, ...look } = textVariants[variant] ?? textVariants.defaults;
  const variantStyle: TextStyle = color ? { ...look, color: colors[color] } : (look as TextStyle);
  const baseStyle = [variantStyle, themed as TextStyle, style];
  const isIndian = INDIAN_LETTERS.test(String(props.children));
  return (
    <NativeText
      // Android's screen reader only reaches a pressable text inside another text if it is a link.
      accessibilityRole={rest.onPress && 'link'}
      {...rest}
      style={isIndian ? [baseStyle, spaceForMarks(StyleSheet.flatten(baseStyle) ?? {})] : baseStyle}
    />
  );
}
