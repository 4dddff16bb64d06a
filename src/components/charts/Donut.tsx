import { arc, pie } from 'd3-shape';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { G, Path } from 'react-native-svg';
import testID from '#/components/global/testID';

/** In points, or as a share of the largest circle that fits. */
export type Radius = number | `${number}%`;

interface Ring {
  innerRadius: Radius;
  outerRadius: Radius;
  /** The gap after a slice, in radians. */
  padAngle: number;
}

export interface Slice {
  key: string;
  value: number;
  svg: { fill: string; opacity?: number; onPress?: () => void };
  /** Overrides the ring's dimensions for this slice. */
  arc?: Partial<Ring>;
}

interface DonutProps<S extends Slice> extends Partial<Ring> {
  data?: S[];
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  testIDKey?: string;
  /** Drawn at the middle of each slice. */
  renderLabel?: (slice: S, x: number, y: number) => ReactNode;
}

/** Slices of a ring, clockwise from the top in the order of the data. */
export function Donut<S extends Slice>({
  data = [],
  width,
  height,
  innerRadius = '35%',
  outerRadius = '70%',
  padAngle = 0,
  style,
  testIDKey,
  renderLabel,
}: DonutProps<S>) {
  const toPoints = (radius: Radius) =>
    typeof radius === 'number' ? radius : (Number.parseFloat(radius) / 100) * (Math.min(width, height) / 2);

  const slices = pie<S>()
    .sort(null)
    .value(({ value }) => Math.max(0, value))(data)
    .filter(({ value }) => value > 0)
    .map(({ data: slice, startAngle, endAngle }) => {
      const ring = { innerRadius, outerRadius, padAngle, ...slice.arc };
      const shape = arc()
        .innerRadius(toPoints(ring.innerRadius))
        .outerRadius(toPoints(ring.outerRadius))
        .padAngle(ring.padAngle);
      const angles = { startAngle, endAngle, innerRadius: 0, outerRadius: 0 };
      return { slice, path: shape(angles) ?? '', middle: shape.centroid(angles) };
    });

  return (
    <View style={style} {...testID(testIDKey)}>
      <Svg width={width} height={height}>
        <G x={width / 2} y={height / 2}>
          {slices.map(({ slice, path }) => (
            <Path key={slice.key} d={path} {...slice.svg} />
          ))}
          {renderLabel && slices.map(({ slice, middle: [x, y] }) => renderLabel(slice, x, y))}
        </G>
      </Svg>
    </View>
  );
}
