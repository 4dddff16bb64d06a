/*
 * Draws an icon beside a small text that shrinks and wraps within the row's full width.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { getIcons } from '../icons';

interface InfoProps {
  text?: string;
  textColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** A line of explanation, with an "i". */
export function Info({ text = '', textColor = 'SHADES.DEFAULT', style }: InfoProps) {
  // Renamed with a capital because JSX takes a lower-case tag for a built-in element, not for a
  // component in a variable.
  const { infoWhite: InfoIcon } = getIcons();
  return (
    <Box width="100%" flexDirection="row" alignItems="center" gap={12} style={style}>
      <InfoIcon />
      <Box flexShrink={1} marginVertical={12}>
        <Text size="xsmall" color={textColor}>
          {text}
        </Text>
      </Box>
    </Box>
  );
}
