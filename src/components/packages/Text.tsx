import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { getFontScale, MAX_FONT_SCALE } from './fontScale';
import { type ColorName, colorOf, type Theme, useSdkTheme } from './theme';

type TextSize = keyof Theme['style']['heading'] | keyof Theme['style']['paragraph'] | 'subHeading';

export interface TextProps extends NativeTextProps {
  font?: keyof Theme['fonts'];
  size?: TextSize;
  color?: ColorName;
  align?: TextStyle['textAlign'];
}

/** A text of the packages, in the theme's fonts and sizes. `style` overrides them. */
export function Text({
  font = 'regular',
  size = 'small',
  color = 'NEUTRAL.900',
  align,
  numberOfLines,
  style,
  ...props
}: TextProps) {
  const { theme } = useSdkTheme();
  const { heading, paragraph, subHeading } = theme.style;
  const baseStyle: TextStyle = {
    ...theme.fonts[font],
    ...{ ...heading, ...paragraph, subHeading: subHeading.h1 }[size],
    color: colorOf(theme, color),
    textAlign: align,
  };
  // With a larger font size, the same text needs more lines.
  const lines = numberOfLines && Math.ceil(numberOfLines * getFontScale());
  return (
    <NativeText
      numberOfLines={lines}
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      // Android's screen reader only reaches a pressable text inside another text if it is a link.
      accessibilityRole={props.onPress && 'link'}
      {...props}
      style={[baseStyle, style]}
    />
  );
}
