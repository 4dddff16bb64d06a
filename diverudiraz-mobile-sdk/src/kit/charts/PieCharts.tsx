import type { StyleProp, ViewStyle } from 'react-native';
import { Text as SvgText } from 'react-native-svg';
import { Donut, type Slice } from '#/components/charts/Donut';
import { getPercentage } from '../../format/numbers';
import { getTestIdProps, TestID } from '../../settings/testIds';

export interface PieSlice {
  key: string;
  value: number;
  color?: string;
}

interface PieChartsProps {
  pieData?: PieSlice[];
  /** The slice that stands out. */
  chosen?: string;
  size?: number;
  innerRadius?: number;
  /** The total of which each slice shows its percentage. */
  netWorth?: number;
  showLabel?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A donut chart: a slice for each value, labelled with its percentage. */
export function PieCharts({
  pieData = [],
  chosen,
  size = 190,
  innerRadius = 40,
  netWorth = 0,
  showLabel = true,
  style,
  testID = TestID.piechart,
}: PieChartsProps) {
  const slices: Slice[] = pieData.map(({ key, value, color }) => ({
    key,
    value: Math.abs(value),
    svg: { fill: color ?? '#28BD9A', opacity: chosen && chosen !== key ? 0.3 : 1 },
    arc: chosen === key ? { innerRadius: 40, outerRadius: 80 } : undefined,
  }));
  const label = ({ key, value }: Slice, x: number, y: number) => {
    const share = getPercentage(value, Math.abs(netWorth));
    return (
      <SvgText
        key={key}
        x={x}
        y={y}
        fill="#FFFFFF"
        stroke="#FFFFFF"
        strokeWidth={0.4}
        fontSize={8}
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
      width={size}
      height={size}
      innerRadius={innerRadius}
      outerRadius={70}
      renderLabel={showLabel ? label : undefined}
      style={style}
      testIDKey={testID}
    />
  );
}
