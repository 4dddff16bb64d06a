import { curveMonotoneX } from 'd3-shape';
import { useState } from 'react';
import { type GestureResponderEvent, View, type ViewStyle } from 'react-native';
import { Circle, G, Rect, Text as SvgText } from 'react-native-svg';
import { LineChart } from '#/components/charts/LineChart';
import { LightColors } from '#/components/packages/palettes';
import { useWindowSize } from '#/platform/window';
import { formatCurrency, nFormatter } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface InteractiveChartProps {
  /** The labels of the points. */
  xAxisData?: string[];
  yAxisData?: number[];
  totalMax?: number;
  lineColor?: string;
  gridColor?: string;
}

const HEIGHT = 240;
const INSET = { top: 24, bottom: 30, left: 60, right: 24 };

/** A line chart of a value over time. While touched, it shows the value of the nearest point. */
export function InteractiveChart({
  xAxisData = [],
  yAxisData = [],
  totalMax = 1,
  lineColor = '#8641f4',
  gridColor = '#ECEDF3',
}: InteractiveChartProps) {
  const { rupeeSymbol } = useTranslations();
  const { width } = useWindowSize();
  const [touchedIndex, setTouchedIndex] = useState(-1);
  const lastIndex = xAxisData.length - 1;
  const selectPoint = ({ nativeEvent }: GestureResponderEvent) => {
    const share = (nativeEvent.locationX - INSET.left) / (width - INSET.left - INSET.right);
    setTouchedIndex(Math.round(Math.min(1, Math.max(0, share)) * lastIndex));
  };
  const clearSelection = () => setTouchedIndex(-1);
  return (
    <View
      // Selecting text with a mouse would end the touch.
      style={{ userSelect: 'none' } as ViewStyle}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      // The page may take over to scroll.
      onResponderTerminationRequest={() => true}
      onResponderGrant={selectPoint}
      onResponderMove={selectPoint}
      onResponderRelease={clearSelection}
      onResponderTerminate={clearSelection}
      {...getTestIdProps(TestID.trendBarGraph)}
    >
      <View pointerEvents="none">
        <LineChart
          series={[{ key: 'value', color: lineColor, points: yAxisData.map((y, x) => ({ x, y })) }]}
          width={width}
          height={HEIGHT}
          yDomain={[0, totalMax]}
          inset={INSET}
          curve={curveMonotoneX}
          ticks={5}
          gridColor={gridColor}
          tickLabel={value => `${rupeeSymbol} ${nFormatter(value)}`}
        >
          {({ x, y }) => (
            <>
              {x
                .ticks(3)
                .filter(Number.isInteger)
                .map(index => (
                  <SvgText key={index} {...AXIS_LABEL} x={x(index)} y={HEIGHT - 8} textAnchor="middle">
                    {xAxisData[index]}
                  </SvgText>
                ))}
              {touchedIndex >= 0 && touchedIndex <= lastIndex && (
                <PointLabel
                  x={x(touchedIndex)}
                  y={y(yAxisData[touchedIndex])}
                  width={width}
                  text={`${xAxisData[touchedIndex]} | ${rupeeSymbol} ${formatCurrency(yAxisData[touchedIndex])}`}
                />
              )}
            </>
          )}
        </LineChart>
      </View>
    </View>
  );
}

const AXIS_LABEL = { fill: LightColors.NEUTRAL[500], fontFamily: 'Inter-Regular', fontSize: 11 };

/** The point under the finger, and its value on the side where there is more space. */
function PointLabel({ x, y, width, text }: { x: number; y: number; width: number; text: string }) {
  const boxWidth = 16 + 6.4 * text.length;
  const left = x < width / 2 ? Math.min(x + 10, width - boxWidth - 4) : Math.max(4, x - 10 - boxWidth);
  return (
    <G>
      <Rect x={left} y={y - 25} width={boxWidth} height={20} rx={10} fill="#FFFFFF" stroke="#EAEBEC" />
      <SvgText x={left + 8} y={y - 11} fill="#617485" fontFamily="Inter-Regular" fontSize={12}>
        {text}
      </SvgText>
      <Circle cx={x} cy={y} r={4} fill="#FFFFFF" stroke="#8641f4" strokeWidth={2} />
    </G>
  );
}
