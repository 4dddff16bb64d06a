import { Text } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { lineWidth, scale } from '../theme/scale';
import type { SpacingName } from '../theme/spacing';

/** Spaces inside a running text. */
export const TextSpace = ({ length = 1 }: { length?: number }) => ' '.repeat(length);

export const SingleSpace = () => <Text> </Text>;

export const Separator = (props: BoxProps) => (
  <Box
    marginVertical="spacing10"
    backgroundColor="lightGrayBorder"
    style={{ width: '100%', height: lineWidth }}
    {...props}
  />
);

/** An invisible line below a page's header, which only takes up its height. */
export const HorizontalSeparator = () => <Box width="100%" height={lineWidth} />;

export const NormalSeparator = (props: BoxProps) => (
  <Box
    backgroundColor="lightGrayBorder"
    style={{ width: '90%', height: lineWidth, marginLeft: '5%' }}
    {...props}
  />
);

export const GraySeparator = (props: BoxProps) => (
  <Box
    marginVertical="spacing1"
    backgroundColor="blueText"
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
