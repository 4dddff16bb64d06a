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

const COLLAPSED_COUNT = 5;
const ROW_HEIGHT = 32;
const BAR_HEIGHT = 10;
const LEFT = 100;
const RIGHT = 24;
const SCALE_HEIGHT = 24;
const MAX_LABEL_LENGTH = 10;

const shortened = (label: string) =>
  label.length > MAX_LABEL_LENGTH ? `${label.slice(0, MAX_LABEL_LENGTH)}...` : label;

/** A bar chart of percentages. Only the first bars show until the customer asks for more. */
export function HorizontalBarGraph({ barData = [] }: HorizontalBarGraphProps) {
  const { more, showLess } = useTranslations();
  const { PRIMARY, NEUTRAL } = useSdkTheme().theme.colors;
  const width = useWindowSize().width - 32;
  const [isExpanded, setIsExpanded] = useState(false);
  const bars = isExpanded ? barData : barData.slice(0, COLLAPSED_COUNT);
  const baseline = ROW_HEIGHT * bars.length + 4;
  const x = scaleLinear([0, 100], [LEFT, width - RIGHT]);
  const label = { fill: NEUTRAL[500], fontFamily: 'Inter-Regular', fontSize: 12 };
  return (
    <Box alignItems="center" gap={12} {...getTestIdProps(TestID.trendBarGraph)}>
      <Svg width={width} height={baseline + SCALE_HEIGHT}>
        {[0, 25, 50, 75, 100].map(share => (
          <G key={share}>
            <Line x1={x(share)} x2={x(share)} y1={0} y2={baseline} stroke={NEUTRAL[200]} />
            <SvgText {...label} x={x(share)} y={baseline + 16} textAnchor="middle">{`${share}%`}</SvgText>
          </G>
        ))}
        {bars.map(({ label: name, value }, index) => {
          const center = ROW_HEIGHT * index + ROW_HEIGHT / 2;
          return (
            <G key={name}>
              <SvgText {...label} x={LEFT - 12} y={center + 4} textAnchor="end">
                {shortened(name)}
              </SvgText>
              {value > 0 && (
                <Rect
                  x={LEFT}
                  y={center - BAR_HEIGHT / 2}
                  width={x(Math.min(100, value)) - LEFT}
                  height={BAR_HEIGHT}
                  rx={3}
                  fill={PRIMARY[400]}
                />
              )}
            </G>
          );
        })}
      </Svg>
      {barData.length > COLLAPSED_COUNT && (
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => setIsExpanded(!isExpanded)}
          {...getTestIdProps(TestID.moreCategory)}
        >
          <Text font="bold" color="PRIMARY.DEFAULT">
            {isExpanded ? showLess : `+${barData.length - COLLAPSED_COUNT} ${more}`}
          </Text>
        </Pressable>
      )}
    </Box>
  );
}
