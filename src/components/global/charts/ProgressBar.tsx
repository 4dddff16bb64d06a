import { useEffect } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box } from '../Box';
import { type ColorName, colors } from '../theme/colors';
import { borderRadii, type RadiusName } from '../theme/spacing';

interface ProgressBarProps {
  /** What makes progress. Without a label, screen readers skip the bar: then a text beside it must say the same. */
  label?: string;
  /** Per cent of the bar that is filled. */
  progress?: number;
  /** The part in progress, in per cent, right after the filled one. */
  inProgress?: number;
  height?: number;
  borderRadius?: RadiusName;
  width?: DimensionValue;
  unfilledColor?: ColorName;
  progressColor?: ColorName;
  inProgressColor?: ColorName;
  containerStyle?: StyleProp<ViewStyle>;
  slowProgressFlow?: boolean;
  isInnerCurve?: boolean;
}

/** A thin bar with a filled part, and a part in progress. */
export function ProgressBar({
  label,
  progress = 0,
  inProgress = 0,
  height = 3,
  borderRadius,
  width = '100%',
  unfilledColor = 'separatorColor',
  progressColor = 'primaryColor',
  inProgressColor = 'primaryColor',
  containerStyle,
  slowProgressFlow = false,
  isInnerCurve = false,
}: ProgressBarProps) {
  const radius = isInnerCurve ? height / 2 : 0;
  return (
    <Box
      {...(label && {
        accessible: true,
        role: 'progressbar',
        'aria-label': label,
        'aria-valuemin': 0,
        'aria-valuemax': 100,
        'aria-valuenow': Math.round(progress),
      })}
      width={width}
      height={height}
      backgroundColor={unfilledColor}
      style={[styles.bar, borderRadius && { borderRadius: borderRadii[borderRadius] }, containerStyle]}
    >
      <Segment
        share={progress}
        color={colors[progressColor]}
        radius={radius}
        duration={slowProgressFlow ? 2000 : 300}
      />
      <Segment share={inProgress} color={colors[inProgressColor]} radius={radius} duration={300} />
    </Box>
  );
}

interface SegmentProps {
  share: number;
  color: string;
  radius: number;
  duration: number;
}

function Segment({ share, color, radius, duration }: SegmentProps) {
  const percent = useSharedValue(0);
  useEffect(() => {
    percent.value = withTiming(share, { duration });
  }, [share, duration]);
  const width = useAnimatedStyle(() => ({ width: `${percent.value}%` as const }));
  return <Animated.View style={[styles.segment, { backgroundColor: color, borderRadius: radius }, width]} />;
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', overflow: 'hidden' },
  segment: { height: '100%', flexShrink: 1 },
});
