/*
 * Moves an arrow 10 to the left and back, one second each way, for as long as it is mounted.
 */
import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { AnimatedArrowRight } from '#/icons';

/** An arrow that slides back and forth to attract attention. */
export default function MovingContent({ isVisible }: { isVisible: boolean }) {
  const offset = useSharedValue(0);
  useEffect(() => {
    // -1 repeats without end, and `true` reverses each round, so the arrow doesn't jump back.
    offset.value = withRepeat(withTiming(-10, { duration: 1000 }), -1, true);
  }, []);
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return (
    isVisible && (
      <Animated.View style={moved}>
        <AnimatedArrowRight />
      </Animated.View>
    )
  );
}
