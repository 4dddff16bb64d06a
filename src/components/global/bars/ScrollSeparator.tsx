import { Box, type BoxProps } from '../Box';
import { scale } from '../theme/scale';

/** The rounded edge above a fixed footer. The page seems to scroll under it. */
export function ScrollSeparator(props: BoxProps) {
  return (
    <Box
      height={scale(20)}
      borderWidth={1}
      borderBottomWidth={0}
      borderColor="grayBorder"
      borderTopLeftRadius="radius16"
      borderTopRightRadius="radius16"
      backgroundColor="mainBackground"
      // The borders at the sides lie just outside the screen.
      style={{ alignSelf: 'stretch', marginHorizontal: -1 }}
      {...props}
    />
  );
}
