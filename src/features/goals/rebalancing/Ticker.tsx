import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Box } from '#/components/global/Box';
import { Text } from '#/components/global/Text';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { useIsAutoplayDisabled } from '#/platform/useIsAutoplayDisabled';
import { useWindowSize } from '#/platform/window';

const SCROLL_DURATION = 20_000;

/** A line of text that scrolls across the screen in a loop. With reduced motion or a screen reader, it stands still. */
export function Ticker({ text }: { text: string }) {
  const isAutoplayDisabled = useIsAutoplayDisabled();
  const isInFront = useIsScreenFocused();
  const { width } = useWindowSize();
  const [length, setLength] = useState(0);
  const left = useSharedValue(width);
  useEffect(() => {
    if (isAutoplayDisabled || !length || !isInFront) return;
    left.value = width;
    left.value = withRepeat(withTiming(-length, { duration: SCROLL_DURATION, easing: Easing.linear }), -1);
    return () => cancelAnimation(left);
  }, [isAutoplayDisabled, length, isInFront, width]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateX: left.value }] }));
  const label = (
    <Text variant="text12" color="primaryText">
      {text}
    </Text>
  );
  if (isAutoplayDisabled) {
    return (
      <Box backgroundColor="tagLightYellow" style={[styles.band, styles.still]}>
        {label}
      </Box>
    );
  }
  return (
    <Box backgroundColor="tagLightYellow" style={styles.band}>
      <Animated.View style={[styles.line, moving]}>
        <Box onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}>{label}</Box>
      </Animated.View>
    </Box>
  );
}

const styles = StyleSheet.create({
  band: {
    // As wide as the screen, although the surrounding footer has margins.
    marginHorizontal: -spacing.pageSpacing,
    minHeight: scale(32),
    justifyContent: 'center',
    overflow: 'hidden',
  },
  still: { paddingHorizontal: spacing.pageSpacing },
  // Wide enough for the text on one line.
  line: { flexDirection: 'row', width: 2000 },
});
