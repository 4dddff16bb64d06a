import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '#/components/packages/Box';
import { Theme } from '#/components/packages/theme';
import { InTheme } from './InTheme';

export interface StepIndicatorProps {
  theme?: Theme;
  style?: StyleProp<ViewStyle>;
  steps?: number;
  /** Counts from 1. */
  current?: number;
}

const colorOfStep = (step: number, current: number) => {
  if (step === current) return 'PRIMARY.700';
  return step < current ? 'SUCCESS.400' : 'NEUTRAL.300';
};

/** How far a course of steps has come. */
export const StepIndicator = ({ theme = Theme, style, steps = 1, current = 1 }: StepIndicatorProps) => (
  <InTheme theme={theme}>
    <Box flexDirection="row" justifyContent="center" marginHorizontal={10} style={style}>
      {Array.from({ length: steps }, (_, place) => (
        <Box
          key={place}
          flex={1}
          height={4}
          marginHorizontal={4}
          borderRadius={2}
          backgroundColor={colorOfStep(place + 1, current)}
        />
      ))}
    </Box>
  </InTheme>
);
