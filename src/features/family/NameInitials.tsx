import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import type { TextVariant } from '#/components/global/theme/textVariants';
import { defaultTheme } from '#/components/global/theme/theme';

const { nameInitialsColors } = defaultTheme.colorArrays;

interface NameInitialsProps {
  name?: string;
  /** Its place among its neighbours gives the colour. */
  index?: number;
  backgroundColor?: string;
  textVariant?: TextVariant;
}

/** A person's first letter, in a circle. */
export const NameInitials = ({
  name = '',
  index = 0,
  backgroundColor,
  textVariant = 'text14M',
}: NameInitialsProps) => (
  <Box
    width={scale(40)}
    height={scale(40)}
    alignItems="center"
    justifyContent="center"
    borderRadius="radiusCricle"
    style={{ backgroundColor: backgroundColor?.trim() ? backgroundColor : nameInitialsColors[index] }}
  >
    <Text variant={textVariant} color="whiteText">
      {name.charAt(0).toUpperCase()}
    </Text>
  </Box>
);
