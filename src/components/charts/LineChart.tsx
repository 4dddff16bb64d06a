import { type ScaleLinear, scaleLinear } from 'd3-scale';
import { type CurveFactory, curveLinear, line } from 'd3-shape';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Line, Path, Text as SvgText } from 'react-native-svg';
import { colors } from '#/components/global/theme/colors';
import { Fonts } from '#/components/global/theme/fonts';

interface Point {
  x: number | Date;
  /** A point without a value is skipped: the line joins its neighbours. */
  y?: number | null;
}

interface LineSeries {
  key: string;
  points: Point[];
  color: string;
  width?: number;
}

/**
 * Functions from a value to its position in the chart. `ticks(count)` returns round values between the ends of an axis.
 */
interface ChartScales {
  x: ScaleLinear<number, number>;
  y: ScaleLinear<number, number>;
}

interface LineChartProps {
  series: LineSeries[];
  width: number;
  height: number;
  /** The lowest and the highest value of the axis; without it, those of the points. */
  yDomain?: [number, number];
  /** The space between the chart's edges and the outermost points. */
  inset?: { top?: number; bottom?: number; left?: number; right?: number };
  curve?: CurveFactory;
  /** The approximate number of grid lines. */
  ticks?: number;
  gridColor?: string;
  /** Returns the label at the left of a grid line. */
  tickLabel?: (value: number) => string;
  /** Drawn over the lines. Receives the scales. */
  children?: (scales: ChartScales) => ReactNode;
}

/** Lines on shared axes. */
export function LineChart({
  series,
  width,
  height,
  yDomain,
  inset: { top = 0, bottom = 0, left = 0, right = 0 } = {},
  curve = curveLinear,
  ticks = 0,
  gridColor = colors.expectedRiskBg,
  tickLabel,
  children,
}: LineChartProps) {
  const points = series.flatMap(one => one.points);
  const x = scaleLinear(extent(points.map(point => Number(point.x))), [left, width - right]);
  const y = scaleLinear(yDomain ?? extent(points.flatMap(point => point.y ?? [])), [height - bottom, top]);
  return (
    <View>
      <Svg width={width} height={height}>
        <Lines
          series={series}
          x={x}
          y={y}
          curve={curve}
          ticks={ticks}
          gridColor={gridColor}
          tickLabel={tickLabel}
          left={left}
          right={width - right}
        />
      </Svg>
      {/* Phones redraw a whole `Svg` when a part of it changes. The long lines mustn't slow down what follows a finger. */}
      {children && (
        <Svg width={width} height={height} style={StyleSheet.absoluteFill}>
          <Overlay x={x} y={y} draw={children} />
        </Svg>
      )}
    </View>
  );
}

/**
 * A separate component, so that the React Compiler can memoize `Lines`. If `LineChart` called `draw` itself, each new
 * `draw` would re-render the lines, too.
 */
const Overlay = ({ draw, ...scales }: ChartScales & { draw: (scales: ChartScales) => ReactNode }) =>
  draw(scales);

interface LinesProps extends ChartScales, Pick<LineChartProps, 'series' | 'tickLabel'> {
  curve: CurveFactory;
  ticks: number;
  gridColor: string;
  left: number;
  right: number;
}

/** Isn't re-rendered while a finger moves over the chart: a line may have thousands of points. */
function Lines({ series, x, y, curve, ticks, gridColor, tickLabel, left, right }: LinesProps) {
  const path = line<Point>(
    point => x(point.x),
    point => y(point.y!),
  ).curve(curve);
  return (
    <>
      {(ticks > 0 ? y.ticks(ticks) : []).map(value => (
        <Line key={value} x1={left} x2={right} y1={y(value)} y2={y(value)} stroke={gridColor} />
      ))}
      {series.map(({ key, points, color, width: strokeWidth = 2 }) => (
        <Path
          key={key}
          d={path(points.filter(point => point.y != null)) ?? ''}
          fill="none"
          stroke={color}
          strokeWidth={strokeWidth}
          strokeLinejoin="round"
        />
      ))}
      {tickLabel &&
        y.ticks(ticks).map(value => (
          <SvgText
            key={value}
            x={left - 4}
            y={y(value) + 3.5}
            textAnchor="end"
            fontFamily={Fonts.regular}
            fontSize={10}
            fill={colors.greyText}
          >
            {tickLabel(value)}
          </SvgText>
        ))}
    </>
  );
}

/** The smallest and the largest value. `Math.min(...values)` fails for very long lists. */
const extent = (values: number[]): [number, number] =>
  values.length
    ? values.reduce(
        ([low, high], value) => [Math.min(low, value), Math.max(high, value)],
        [values[0], values[0]],
      )
    : [0, 1];
