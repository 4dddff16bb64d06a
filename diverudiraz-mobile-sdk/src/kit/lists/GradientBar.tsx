import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { GradientBarContainer } from './GradientBarContainer';

/** The upper edge of a white sheet whose body is a list. */
export const GradientBar = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <GradientBarContainer style={style}>
    <Box height={24} />
  </GradientBarContainer>
);
