import { useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { G, Rect, type SvgProps } from 'react-native-svg';

interface DashboardActiveIconProps extends SvgProps {
  isFocused?: boolean;
}

/** Tiles that flip over and back, a moment after their tab has got the focus. */
export function DashboardActiveIcon({ isFocused = false, ...props }: DashboardActiveIconProps) {
  const angle = useSharedValue(0);
  useEffect(() => {
    angle.set(isFocused ? withDelay(1000, withRepeat(withTiming(180, { duration: 500 }), 2, true)) : 0);
  }, [isFocused]);
  const flipped = useAnimatedStyle(() => ({ transform: [{ rotateY: `${angle.get()}deg` }] }));

  return (
    <Animated.View style={isFocused && flipped}>
      <Svg width={24} height={24} {...props}>
        <G fill="#1c3fca">
          <Rect x={2} y={2} width={8.572} height={11.429} rx={2.143} />
          <Rect x={2} y={16.286} width={8.572} height={5.714} rx={2.143} />
          <Rect x={13.428} y={2} width={8.572} height={5.715} rx={2.143} />
          <Rect x={13.428} y={10.571} width={8.572} height={11.429} rx={2.143} />
        </G>
      </Svg>
    </Animated.View>
  );
}
