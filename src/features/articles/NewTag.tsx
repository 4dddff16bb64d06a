import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { Box } from '#/components/global/Box';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';

const TURN = {
  animationName: { to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 3000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

/** Marks an article as new, in a card's upper right corner. A strip of light rotates across it. */
export function NewTag() {
  const isFocused = useIsFocused();
  return (
    <Box style={styles.tag}>
      <Svg width={scale(52)} height={scale(52)} viewBox="0 0 52 52" fill="none">
        <Path fill="#E20E18" d="M0 0h30l22 22v30z" />
        <Path
          stroke="#FFF"
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
          d="m17.500 14.300 4.200-4.200 1.500 7.200 4.200-4.200M26.500 23.300l4.200-4.200 2.600 2.600M28.600 21.200l2.200 2.200M26.500 23.300l2.700 2.700M36 24.500l-2.500 5.500 4-1.500-1.500 4 5.500-2.500"
        />
      </Svg>
      <Animated.View style={[styles.light, TURN, { animationPlayState: isFocused ? 'running' : 'paused' }]} />
    </Box>
  );
}

const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scale(52),
    height: scale(52),
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  light: {
    position: 'absolute',
    top: -scale(14),
    left: scale(22),
    width: scale(8),
    height: scale(80),
    backgroundColor: colors.fundDividend,
    opacity: 0.4,
  },
});
