import { Box, type BoxProps } from './Box';
import FontIcon from './FontIcon';
import { colors } from './theme/colors';
import { scale } from './theme/scale';

/** The cross in the upper corner of a sheet. */
export const ModalCloseIcon = ({
  onCloseIconPress,
  ...box
}: BoxProps & { onCloseIconPress?: () => void }) => (
  <Box alignSelf="flex-end" {...box}>
    <FontIcon
      name="times"
      type="light"
      size={scale(18)}
      color={colors.primaryColor}
      onPress={onCloseIconPress}
    />
  </Box>
);
