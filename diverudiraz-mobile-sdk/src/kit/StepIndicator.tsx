import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';

interface StepIndicatorProps {
  steps?: number;
  /** Counts from 1. */
  current?: number;
  style?: StyleProp<ViewStyle>;
}

/** A bar for each step, the current one marked. */
export const StepIndicator = ({ steps = 1, current = 1, style }: StepIndicatorProps) => (
  <Box flexDirection="row" justifyContent="center" marginHorizontal={10} style={style}>
    {Array.from({ length: steps }, (_, place) => (
      <Box
        key={place}
        flex={1}
        height={4}
        marginHorizontal={4}
        borderRadius={2}
        backgroundColor={place + 1 === current ? 'PRIMARY.700' : 'NEUTRAL.300'}
      />
    ))}
  </Box>
);
