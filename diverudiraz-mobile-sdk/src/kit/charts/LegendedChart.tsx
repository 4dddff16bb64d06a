import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/packages/Box';
import { getFontScale } from '#/components/packages/fontScale';

interface LegendedChartProps {
  /** What the chart's colours stand for. */
  legends: ReactNode;
  children: ReactNode;
}

/** A chart with its legends beside it, or above it if a large font leaves no room. */
export const LegendedChart = ({ legends, children }: LegendedChartProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    justifyContent="center"
    gap={8}
    paddingLeft={16}
    // A donut chart already has a margin of 10 inside its box.
    paddingRight={6}
  >
    <Box flexGrow={1} style={styles.legends}>
      {legends}
    </Box>
    {children}
  </Box>
);

const styles = StyleSheet.create({ legends: { flexBasis: 125 * getFontScale() } });
