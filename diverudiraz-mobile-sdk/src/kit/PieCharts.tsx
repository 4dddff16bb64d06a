import type { StyleProp, ViewStyle } from 'react-native';
import { Text as SvgText } from 'react-native-svg';
import { Donut, type Slice } from '#/components/charts/Donut';
import { getPercentage } from '../format/numbers';
import { getTestIdProps, TestID } from '../settings/testIds';

interface PieChartsProps {
  pieData?: { key: string; value: number; color?: string }[];
  /** What each slice's share is taken of. */
  netWorth?: number;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A ring with a slice for each value, and its share on it. */
export function PieCharts({
  pieData = [],
  netWorth = 0,
  showLabel = true,
  style,
  testID = TestID.piechart,
}: PieChartsProps) {
  const slices: Slice[] = pieData.map(({ key, value, color }) => ({
    key,
    value: Math.abs(value),
    svg: { fill: color ?? '#28BD9A' },
  }));
  const label = ({ key, value }: Slice, x: number, y: number) => {
    const share = getPercentage(value, Math.abs(netWorth));
    return (
      <SvgText
        key={key}
        x={x}
        y={y}
        fill="#FFFFFF"
        fontSize={10}
        fontFamily="Inter-SemiBold"
        textAnchor="middle"
        alignmentBaseline="middle"
        {...getTestIdProps(`${testID}_${share}`)}
      >
        {share > 0 ? `${share}%` : ' '}
      </SvgText>
    );
  };
  return (
    <Donut
      data={slices}
      width={190}
      height={190}
      innerRadius={40}
      outerRadius={70}
      renderLabel={showLabel ? label : undefined}
      style={style}
      testIDKey={testID}
    />
  );
}
