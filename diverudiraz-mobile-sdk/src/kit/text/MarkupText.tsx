/*
 * Parses marked-up text into segments and draws each as a native text nested in one outer Text.
 * The nested texts inherit size and colour, so a segment only sets what differs.
 */
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { useSdkTheme } from '#/components/packages/theme';
import { parseMarkupText } from '../../format/parseMarkupText';

interface MarkupTextProps {
  text?: string;
  color?: ColorName;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

/** Text with bold, italic and coloured words. */
export function MarkupText({ text, ...textProps }: MarkupTextProps) {
  // Bold segments take the theme's semibold font style, not a font weight of their own.
  const { semibold } = useSdkTheme().theme.fonts;
  return (
    <Text size="xsmall" {...textProps}>
      {parseMarkupText(text).map(({ text: segment, bold, italic, color }, index) => (
        <NativeText
          key={index}
          style={[bold && semibold, italic && { fontStyle: 'italic' }, color && { color }]}
        >
          {segment}
        </NativeText>
      ))}
    </Text>
  );
}
