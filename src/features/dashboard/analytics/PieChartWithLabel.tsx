import { StyleSheet, type ViewStyle } from 'react-native';
import { Donut, type Radius, type Slice } from '#/components/charts/Donut';

interface PieChartWithLabelProps {
  data?: Slice[];
  style?: Omit<ViewStyle, 'width' | 'height'> & { width?: number; height?: number };
  innerRadius?: Radius;
  outerRadius?: Radius;
  padAngle?: number;
}

/** A ring of slices, in the size that most cards have room for. */
export function PieChartWithLabel({ style, ...donut }: PieChartWithLabelProps) {
  const { width = 190, height = 190, ...box } = StyleSheet.flatten(style) ?? {};
  return <Donut {...donut} width={width} height={height} style={box} />;
}
