import { Circle, G, Line, Rect, Text, TSpan } from 'react-native-svg';
import { type TooltipRow, tooltipBox } from '../notices/tooltipBox';
import { colors } from '../theme/colors';
import { Fonts } from '../theme/fonts';
import { textVariants } from '../theme/textVariants';

type XValue = number | Date;

interface HighlightYChartTooltipProps<X extends XValue> {
  /** The chart's scales. */
  x: (value: XValue) => number;
  y: (value: number) => number;
  containerWidth: number;
  chartHeight: number;
  highlightedPointX: X;
  /** One row for each line of the chart. */
  pointsY?: TooltipRow[];
  /** The text of a row. The box is as wide as the longest. */
  formatLabel?: (label: string, value: TooltipRow['value']) => string;
  formatX?: (value: X) => string;
  verticalIndecatorHeight: number;
}

// This font also covers Indian scripts in a browser.
const { fontFamily, fontWeight } = textVariants.text10;
const TEXT = { fontFamily, fontWeight, fontSize: 10, fill: 'black' } as const;

/** A tooltip inside a line chart: a vertical line through one point, and a box with the values there. */
export function HighlightYChartTooltip<X extends XValue>({
  x,
  y,
  containerWidth,
  chartHeight,
  highlightedPointX,
  pointsY = [],
  formatLabel,
  formatX = String,
  verticalIndecatorHeight,
}: HighlightYChartTooltipProps<X>) {
  const pointX = x(highlightedPointX);
  const box = tooltipBox({ rows: pointsY, pointX, y, containerWidth, chartHeight, formatLabel });
  return (
    <G x={pointX}>
      <Line
        y1={20}
        y2={verticalIndecatorHeight - 20}
        stroke="#707070"
        strokeWidth={0.8}
        strokeDasharray={[3, 2]}
      />
      {pointsY.map(({ normalizedValue, blockColor }, index) =>
        normalizedValue ? (
          <G key={index} y={y(normalizedValue)}>
            <Circle r={6} fill={blockColor} />
            <Circle r={2} fill="white" />
          </G>
        ) : null,
      )}
      <G x={box.left} y={box.top}>
        <Rect x={-2} y={-2} width={box.width + 4} height={box.height + 4} rx={5} fill={colors.secondaryBg} />
        <Rect width={box.width} height={box.height} rx={5} fill="white" />
        <Text {...TEXT} x={8} y={12} fill="gray" opacity={0.8}>
          {formatX(highlightedPointX)}
        </Text>
        {pointsY.map(({ label, value, normalizedValue, blockColor }, index) =>
          normalizedValue === null ? null : (
            <G key={index} y={14 * index}>
              <Rect x={8} y={23} width={8} height={8} rx={2} fill={blockColor} />
              <Text {...TEXT} x={20} y={30}>
                {`${label} : `}
                <TSpan fontFamily={Fonts.bold}>{value}</TSpan>
              </Text>
            </G>
          ),
        )}
      </G>
    </G>
  );
}
