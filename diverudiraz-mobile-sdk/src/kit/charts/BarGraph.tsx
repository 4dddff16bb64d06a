import { scaleBand, scaleLinear } from 'd3-scale';
import Svg, { G, Line, Rect, Text as SvgText } from 'react-native-svg';
import { LightColors } from '#/components/packages/palettes';
import { useWindowSize } from '#/platform/window';
import { getMonthName } from '../../format/dates';
import { nFormatter } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface BarGraphProps {
  /** The bars of each kind, month by month. */
  barData: { values: number[]; color: string }[];
  /** The months, counted from 1. */
  xAxisData: number[];
  totalMax: number;
}

const HEIGHT = 200;
const BASELINE = HEIGHT - 15;
const LEFT = 68;
const RIGHT = 16;
const MONTH_LABEL_HEIGHT = 24;
const MAX_BAR_WIDTH = 24;
const LABEL = { fill: LightColors.NEUTRAL[400], fontFamily: 'Inter-SemiBold', fontSize: 12 };

/** A bar chart with the bars of each month side by side. */
export function BarGraph({ barData, xAxisData, totalMax }: BarGraphProps) {
  const { rupeeSymbol } = useTranslations();
  const { width } = useWindowSize();
  const y = scaleLinear([0, totalMax], [BASELINE, 10]);
  const monthIndexes = xAxisData.map((_, index) => index);
  const months = scaleBand(monthIndexes, [LEFT, width - RIGHT]);
  const barWidth = Math.min(MAX_BAR_WIDTH, months.bandwidth() / 10);
  /** Between the bars of one month. */
  const gap = 2 * barWidth;
  const groupWidth = barData.length * (barWidth + gap) - gap;
  return (
    <Svg width={width} height={HEIGHT + MONTH_LABEL_HEIGHT} {...getTestIdProps(TestID.trendBarGraph)}>
      {y.ticks(5).map(value => (
        <SvgText key={value} {...LABEL} x={LEFT - 12} y={y(value) + 4} textAnchor="end">
          {`${rupeeSymbol} ${nFormatter(value)}`}
        </SvgText>
      ))}
      <Line x1={LEFT - 4} x2={LEFT - 4} y1={10} y2={BASELINE} stroke={LightColors.NEUTRAL[700]} />
      {monthIndexes.map(monthIndex => {
        const center = (months(monthIndex) ?? 0) + months.bandwidth() / 2;
        return (
          <G key={monthIndex}>
            {barData.map(({ values, color }, index) =>
              values[monthIndex] > 0 ? (
                <Rect
                  key={index}
                  x={center - groupWidth / 2 + index * (barWidth + gap)}
                  y={y(values[monthIndex])}
                  width={barWidth}
                  height={BASELINE - y(values[monthIndex])}
                  rx={3}
                  fill={color}
                />
              ) : null,
            )}
            <SvgText {...LABEL} x={center} y={HEIGHT + 8} textAnchor="middle">
              {getMonthName(xAxisData[monthIndex], true)}
            </SvgText>
          </G>
        );
      })}
    </Svg>
  );
}
