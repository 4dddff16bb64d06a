import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from './Box';
import type { ColorName } from './theme';

export interface StepIndicatorProps {
  steps?: number;
  /** Counts from 1. */
  current?: number;
  /** The colour of the steps before the current one. */
  doneColor?: ColorName;
  style?: StyleProp<ViewStyle>;
}

/** A bar for each step, the current one marked. */
export const StepIndicator = ({
  steps = 1,
  current = 1,
  doneColor = 'NEUTRAL.300',
  style,
}: StepIndicatorProps) => (
  <Box flexDirection="row" justifyContent="center" marginHorizontal={10} style={style}>
    {Array.from({ length: steps }, (_, index) => index + 1).map(step => (
      <Box
        key={step}
        flex={1}
        height={4}
        marginHorizontal={4}
        borderRadius={2}
        backgroundColor={step === current ? 'PRIMARY.700' : step < current ? doneColor : 'NEUTRAL.300'}
      />
    ))}
  </Box>
);
