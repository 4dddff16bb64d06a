import { scaleLinear } from 'd3-scale';
import { useState } from 'react';
import { Pressable } from 'react-native';
import Svg, { G, Line, Rect, Text as SvgText } from 'react-native-svg';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import { useSdkTheme } from '#/components/packages/theme';
import { useWindowSize } from '#/platform/window';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface HorizontalBarGraphProps {
  /** The values are percentages. */
  barData?: { label: string; value: number }[];
}

const SHORT = 5;
const ROW = 32;
const BAR = 10;
const LEFT = 100;
const RIGHT = 24;
const ROOM_FOR_SCALE = 24;
const LETTERS = 10;

const shortened = (label: string) => (label.length > LETTERS ? `${label.slice(0, LETTERS)}...` : label);

/** A bar chart of percentages. Only the first bars show until the customer asks for more. */
export function HorizontalBarGraph({ barData = [] }: HorizontalBarGraphProps) {
  const { more, showLess } = useTranslations();
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  const width = useWindowSize().width - 32;
  const [isExpanded, setIsExpanded] = useState(false);
  const bars = isExpanded ? barData : barData.slice(0, SHORT);
  const floor = ROW * bars.length + 4;
  const x = scaleLinear([0, 100], [LEFT, width - RIGHT]);
  const label = { fill: NEUTRAL[500], fontFamily: 'Inter-Regular', fontSize: 12 };
  return (
    <Box alignItems="center" gap={12} {...getTestIdProps(TestID.trendBarGraph)}>
      <Svg width={width} height={floor + ROOM_FOR_SCALE}>
        {[0, 25, 50, 75, 100].map(share => (
          <G key={share}>
            <Line x1={x(share)} x2={x(share)} y1={0} y2={floor} stroke={NEUTRAL[200]} />
            <SvgText {...label} x={x(share)} y={floor + 16} textAnchor="middle">{`${share}%`}</SvgText>
          </G>
        ))}
        {bars.map(({ label: name, value }, index) => {
          const middle = ROW * index + ROW / 2;
          return (
            <G key={name}>
              <SvgText {...label} x={LEFT - 12} y={middle + 4} textAnchor="end">
                {shortened(name)}
              </SvgText>
              {value > 0 && (
                <Rect
                  x={LEFT}
                  y={middle - BAR / 2}
                  width={x(Math.min(100, value)) - LEFT}
                  height={BAR}
                  rx={3}
                  fill={PRIMARY[400]}
                />
              )}
            </G>
          );
        })}
      </Svg>
      {barData.length > SHORT && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => setIsExpanded(!isExpanded)}
          {...getTestIdProps(TestID.moreCategory)}
        >
          <Text font="bold" color="PRIMARY.DEFAULT">
            {isExpanded ? showLess : `+${barData.length - SHORT} ${more}`}
          </Text>
        </Pressable>
      )}
    </Box>
  );
}
