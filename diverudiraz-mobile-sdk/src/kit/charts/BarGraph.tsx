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
const FLOOR = HEIGHT - 15;
const LEFT = 68;
const RIGHT = 16;
const ROOM_FOR_MONTHS = 24;
/** Between the bars of one month. */
const GAP = 6;
const MAX_BAR_WIDTH = 24;
const LABEL = { fill: LightColors.NEUTRAL[400], fontFamily: 'Inter-SemiBold', fontSize: 12 };

/** A bar chart with the bars of each month side by side. */
export function BarGraph({ barData, xAxisData, totalMax }: BarGraphProps) {
  const { rupeeSymbol } = useTranslations();
  const { width } = useWindowSize();
  const y = scaleLinear([0, totalMax], [FLOOR, 10]);
  const places = xAxisData.map((_, index) => index);
  const months = scaleBand(places, [LEFT, width - RIGHT]);
  const bar = Math.min(MAX_BAR_WIDTH, months.bandwidth() / 4);
  const group = barData.length * (bar + GAP) - GAP;
  return (
    <Svg width={width} height={HEIGHT + ROOM_FOR_MONTHS} {...getTestIdProps(TestID.trendBarGraph)}>
      {y.ticks(5).map(value => (
        <SvgText key={value} {...LABEL} x={LEFT - 12} y={y(value) + 4} textAnchor="end">
          {`${rupeeSymbol} ${nFormatter(value)}`}
        </SvgText>
      ))}
      <Line x1={LEFT - 4} x2={LEFT - 4} y1={10} y2={FLOOR} stroke={LightColors.NEUTRAL[700]} />
      {places.map(place => {
        const middle = (months(place) ?? 0) + months.bandwidth() / 2;
        return (
          <G key={place}>
            {barData.map(({ values, color }, index) =>
              values[place] > 0 ? (
                <Rect
                  key={color}
                  x={middle - group / 2 + index * (bar + GAP)}
                  y={y(values[place])}
                  width={bar}
                  height={FLOOR - y(values[place])}
                  rx={3}
                  fill={color}
                />
              ) : null,
            )}
            <SvgText {...LABEL} x={middle} y={HEIGHT + 8} textAnchor="middle">
              {getMonthName(xAxisData[place], true)}
            </SvgText>
          </G>
        );
      })}
    </Svg>
  );
}
