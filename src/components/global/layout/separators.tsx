import { Box, type BoxProps } from '../Box';
import { lineWidth, scale } from '../theme/scale';
import type { SpacingName } from '../theme/spacing';

/** Spaces inside a running text. */
export const TextSpace = ({ length = 1 }: { length?: number }) => ' '.repeat(length);

export const Separator = (props: BoxProps) => (
  <Box
    marginVertical="spacing10"
    backgroundColor="lightGrayBorder"
    style={{ width: '100%', height: lineWidth }}
    {...props}
  />
);

export const CustomSeprator = ({ marginVertical = 'spacing20' }: { marginVertical?: SpacingName }) => (
  <Box
    marginHorizontal="negativeSpacing24"
    marginVertical={marginVertical}
    backgroundColor="secondaryBg"
    height={scale(4)}
  />
);
