import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { colors } from './theme/colors';
import { resolveStyle, type ThemedStyle } from './theme/resolveStyle';
import { type TextVariant, textVariants } from './theme/textVariants';

type Typography = Pick<TextStyle, 'textAlign' | 'lineHeight' | 'fontSize' | 'fontWeight' | 'letterSpacing'>;

export interface TextProps extends Omit<NativeTextProps, keyof ThemedStyle>, ThemedStyle, Typography {
  variant: TextVariant;
}

/** For members that have a variant of their own. */
export type TextOptions = Partial<TextProps>;

/** A text in one of the theme's styles. Its own properties win over the variant, `style` over both. */
export function Text({ variant, style, ...props }: TextProps) {
  const [themed, rest] = resolveStyle(props);
  // A variant that the theme lacks sets nothing, like any other name.
  const { color, ...look } = textVariants[variant] ?? textVariants.defaults;
  const variantStyle: TextStyle = color ? { ...look, color: colors[color] } : (look as TextStyle);
  return <NativeText {...rest} style={[variantStyle, themed as TextStyle, style]} />;
}
