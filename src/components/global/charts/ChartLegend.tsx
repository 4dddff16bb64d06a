import { StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import type { ColorName } from '../theme/colors';
import { scale } from '../theme/scale';

export interface LegendRow {
  label: string;
  blockColor: ColorName;
}

interface ChartLegendProps {
  rows: LegendRow[];
  top?: number;
  left?: number;
}

/** Names the colours of a chart's lines. */
export const ChartLegend = ({ rows, top = 0, left = 0 }: ChartLegendProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    justifyContent="center"
    backgroundColor="mainBackground"
    marginHorizontal="spacing20"
    marginTop="negativeSpacing10"
    style={[styles.legend, { top, left }]}
  >
    {rows.map(({ label, blockColor }) => (
      <Box key={label} flexDirection="row" alignItems="center" flexShrink={1}>
        <Box backgroundColor={blockColor} borderRadius="radius2" style={styles.block} />
        <Text variant="text10M" marginLeft="spacing5" flexShrink={1}>
          {label}
        </Text>
      </Box>
    ))}
  </Box>
);

const styles = StyleSheet.create({
  legend: { columnGap: scale(14) },
  block: { width: scale(10), height: scale(10) },
});
