import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import type { ColorName } from '#/components/packages/theme';

export const Separator = ({
  color = 'NEUTRAL.300',
  style,
}: {
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}) => <Box width="100%" height={1} backgroundColor={color} style={style} />;
