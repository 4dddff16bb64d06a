import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { scaleByWidth } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';

const { nameInitialsColors } = defaultTheme.colorArrays;

interface NameInitialsProps {
  name?: string;
  /** Its index in the list, which sets the colour. */
  index: number;
}

/** The first letter of a person's name, in a circle. */
export const NameInitials = ({ name = '', index }: NameInitialsProps) => (
  <Box
    width={scaleByWidth(40)}
    height={scaleByWidth(40)}
    alignItems="center"
    justifyContent="center"
    borderRadius="radiusCricle"
    aria-hidden
    style={{ backgroundColor: nameInitialsColors[index] }}
  >
    <Text variant="text14M" color="whiteText">
      {name.charAt(0).toUpperCase()}
    </Text>
  </Box>
);
