// Spaces and lines that nothing in this repository uses. They stay because others know their names.
import { Text } from 'react-native';
import { Box, type BoxProps } from '../Box';
import { lineWidth } from '../theme/scale';

export const SingleSpace = () => <Text> </Text>;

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
