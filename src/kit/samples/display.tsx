import { useState } from 'react';
import { Donut, type Slice } from '#/components/charts/Donut';
import { LineChart } from '#/components/charts/LineChart';
import { ProgressRing } from '#/components/charts/ProgressRing';
import { StackedBar } from '#/components/charts/StackedBar';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { colors } from '#/components/global/theme/colors';
import { deviceWidth } from '#/components/global/theme/scale';
import { defaultTheme } from '#/components/global/theme/theme';
import type { KitSample } from '../sample';

const { chartColors } = defaultTheme.colorArrays;
const SHARES = [52.4, 27.1, 12, 8.5].map((value, index) => ({
  key: `pie-${index}`,
  value,
  color: chartColors[index],
}));

function PickedSlice({ single }: { single?: boolean }) {
  const [picked, setPicked] = useState<string>();
  const slices: Slice[] = SHARES.slice(0, single ? 1 : 4).map(({ key, value, color }) => ({
    key,
    value,
    svg: {
      fill: picked && picked !== key ? `${color}30` : color,
      onPress: () => setPicked(picked === key ? undefined : key),
    },
  }));
  return (
    <Box flexDirection="row" alignItems="center">
      <Donut data={slices} width={148} height={148} innerRadius="45%" outerRadius="95%" testIDKey="donut" />
      <Text>{picked ?? 'none picked'}</Text>
    </Box>
  );
}

const START = Date.UTC(2024, 0, 1);
const walk = (drift: number, swing: number) =>
  Array.from({ length: 200 }, (_, day) => ({
    x: new Date(START + day * 86_400_000),
    y: 100 + day * drift + Math.sin(day / 9) * swing,
  }));
const LINES = [
  { key: 'fund', points: walk(0.1, 4), color: colors.primaryColor },
  { key: 'benchmark', points: walk(0.06, 3), color: colors.dotYellow },
];

export const display: KitSample[] = [
  {
    name: 'Donut',
    group: 'Charts',
    states: [
      { label: 'four slices', element: <PickedSlice /> },
      { label: 'one slice', element: <PickedSlice single /> },
    ],
  },
  {
    name: 'StackedBar',
    group: 'Charts',
    states: [{ label: 'bar', element: <StackedBar segments={SHARES} /> }],
  },
  {
    name: 'ProgressRing',
    group: 'Charts',
    states: [0, 0.4, 1].map(progress => ({
      label: `${progress * 100} %`,
      element: (
        <ProgressRing
          progress={progress}
          size={62}
          color={colors.primaryColor}
          unfilledColor={colors.lightBlueBg}
          startAngle={180}
        >
          <Text variant="text12SB">{progress * 100}%</Text>
        </ProgressRing>
      ),
    })),
  },
  {
    name: 'LineChart',
    group: 'Charts',
    states: [
      {
        label: 'two lines on a grid',
        element: (
          <LineChart
            series={LINES}
            width={deviceWidth - 32}
            height={240}
            yDomain={[90, 130]}
            inset={{ top: 20, bottom: 10, left: 30, right: 10 }}
            ticks={8}
            tickLabel={value => `${value - 100}%`}
          />
        ),
      },
    ],
  },
];
