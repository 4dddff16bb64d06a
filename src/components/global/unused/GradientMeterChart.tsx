/*
 * Draws a half circle with a colour gradient in SVG and lays a needle over it in a separate view.
 * A new `value` starts a spring towards its angle, and the animated style rotates the needle
 * without rendering the component again.
 */
import { memo, useEffect, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { colors } from '../theme/colors';
import { deviceWidth } from '../theme/scale';

interface GradientMeterChartProps {
  /** In per cent. */
  value?: number;
  height?: number;
  width?: number;
}

const HALF_THE_SCREEN = deviceWidth / 2;

/** A half circle from green to red, with a needle. */
export function BaseGradientMeterChart({
  value = 0,
  height = 100,
  width = HALF_THE_SCREEN,
}: GradientMeterChartProps) {
  // The circle finds its gradient by this id, so two meters on one screen need different ones.
  const id = useId();
  // The pointer lies in the left half of its view, so 0 degrees points left, to green, and 90
  // straight up. The needle starts there.
  const angle = useSharedValue(90);
  useEffect(() => {
    // Maps 0 to 100 per cent onto 0 to 180 degrees, so 25 gives 45.
    angle.value = withSpring((value * 180) / 100);
  }, [value]);
  // A spring overshoots its target, so the cap keeps the needle from passing the right end. NaN
  // becomes 0.
  const rotation = useAnimatedStyle(() => ({
    transform: [{ rotate: `${Math.min(angle.value || 0, 180)}deg` }],
  }));
  // By default this is (100 - 16) * 1.1 = 92.4. The needle's view is 200 high and starts at 92.4 -
  // 100 = -7.6, so it turns about 92.4, the bottom of the drawing.
  const svgHeight = (height - 16) * 1.1;
  return (
    <View style={[styles.meter, { height }]}>
      <Svg width={width} height={svgHeight}>
        <Defs>
          <LinearGradient id={id} x1="0%" y1="50%" x2="100%" y2="50%">
            <Stop offset="0%" stopColor="#7afd9a" />
            <Stop offset="40%" stopColor="#ffef54" />
            <Stop offset="100%" stopColor="#ff635c" />
          </LinearGradient>
        </Defs>
        <Circle cx="50%" cy="100%" r="55%" fill="none" stroke={`url(#${id})`} strokeWidth="10%" />
      </Svg>
      {/* Its centre is that of the circle. */}
      <Animated.View
        style={[styles.needle, { width, height: 2 * height, top: svgHeight - height }, rotation]}
      >
        <View style={[styles.pointer, { left: width * 0.05, width: width * 0.45 }]} />
        <View style={styles.knob} />
      </Animated.View>
    </View>
  );
}

export const GradientMeterChart = memo(BaseGradientMeterChart);

const styles = StyleSheet.create({
  meter: { alignItems: 'center', overflow: 'hidden' },
  needle: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  pointer: { position: 'absolute', height: 2, backgroundColor: colors.primaryColor },
  knob: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: colors.primaryColor,
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)',
  },
});
