/*
 * Draws a one-pixel bottom border on an otherwise empty box, in a light neutral unless the caller
 * names another colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { type ColorName, colorOf, useSdkTheme } from '#/components/packages/theme';

interface SeparatorProps {
  style?: StyleProp<ViewStyle>;
  color?: ColorName;
}

/** A hairline between rows. */
export function Separator({ style, color }: SeparatorProps) {
  const { theme } = useSdkTheme();
  // Stands last in the style array, so that it also wins over a border colour in style.
  const colorStyle = color && { borderBottomColor: colorOf(theme, color) };
  return <Box borderBottomWidth={1} borderBottomColor="NEUTRAL.200" style={[style, colorStyle]} />;
}
