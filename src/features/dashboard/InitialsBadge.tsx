import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { scaleByWidth } from '#/components/global/theme/scale';
import type { TextVariant } from '#/components/global/theme/textVariants';
import { defaultTheme } from '#/components/global/theme/theme';

const { nameInitialsBgColors, nameInitialsTextColors } = defaultTheme.colorArrays;

interface InitialsBadgeProps {
  text: string;
  /** The size in the designs. It is scaled to the phone. */
  size: number;
  variant: TextVariant;
  /** The index among similar badges. It sets the colours. */
  colorIndex?: number;
  testKey?: string;
  style?: StyleProp<ViewStyle>;
}

/** A coloured circle with a letter or a number. */
export const InitialsBadge = ({
  text,
  size,
  variant,
  colorIndex = 0,
  testKey,
  style,
}: InitialsBadgeProps) => (
  <Box
    width={scaleByWidth(size)}
    height={scaleByWidth(size)}
    alignItems="center"
    justifyContent="center"
    style={[{ borderRadius: scaleByWidth(size), backgroundColor: nameInitialsBgColors[colorIndex] }, style]}
  >
    <Text variant={variant} style={{ color: nameInitialsTextColors[colorIndex] }} {...testID(testKey)}>
      {text}
    </Text>
  </Box>
);

export const initialOf = (name?: string | null) => (name ?? '').charAt(0).toUpperCase();
