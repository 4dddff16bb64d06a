import Svg, { Circle } from 'react-native-svg';
import { Box } from '#/components/packages/Box';
import { Text } from '#/components/packages/Text';
import type { ColorName } from '#/components/packages/theme';
import { getTestIdProps, TestID } from '../../settings/testIds';
import { useTranslations } from '../../store/hooks';

interface ContributionProps {
  /** The percentage of the net worth. */
  percentage?: number;
  progressColor?: string;
  progressBackgroundColor?: string;
  textColor?: ColorName;
}

const RADIUS = 9;
const LENGTH = 2 * Math.PI * RADIUS;

/** How much a class of accounts contributes to the net worth. */
export function Contribution({
  percentage = 0,
  progressColor,
  progressBackgroundColor,
  textColor,
}: ContributionProps) {
  const caption = `${percentage}${useTranslations().contributionNetworth}`;
  const ring = { cx: 12, cy: 12, r: RADIUS, strokeWidth: 5, fill: 'none' };
  return (
    <Box flexDirection="row" alignItems="center" gap={12}>
      <Box {...getTestIdProps(TestID.assetCardPieChartImage)}>
        <Svg width={24} height={24} viewBox="0 0 24 24">
          <Circle {...ring} stroke={progressBackgroundColor} />
          <Circle
            {...ring}
            stroke={progressColor}
            // For overdrawn accounts the percentage is negative. A negative length would fill the whole ring.
            strokeDasharray={[(LENGTH * Math.max(0, percentage)) / 100, LENGTH]}
            transform="rotate(-90 12 12)"
          />
        </Svg>
      </Box>
      <Box flexShrink={1} marginVertical={12}>
        <Text size="xsmall" color={textColor} {...getTestIdProps(caption)}>
          {caption}
        </Text>
      </Box>
    </Box>
  );
}
