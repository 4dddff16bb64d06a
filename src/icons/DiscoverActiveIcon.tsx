import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Path, type SvgProps } from 'react-native-svg';

interface DiscoverActiveIconProps extends SvgProps {
  isFocused?: boolean;
}

/** A compass that turns once, a moment after its tab has got the focus. */
export function DiscoverActiveIcon({ isFocused = false, ...props }: DiscoverActiveIconProps) {
  const angle = useSharedValue(0);
  useEffect(() => {
    angle.set(isFocused ? withDelay(1500, withTiming(360, { duration: 1000 })) : 0);
  }, [isFocused]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  return (
    <Animated.View style={isFocused && turned}>
      <Svg width={24} height={24} {...props}>
        <Path
          fill="#1c3fca"
          fillRule="evenodd"
          d="M2 12a10 10 0 1 1 20 0 10 10 0 1 1-20 0zm13.79-4.88a.85.85 0 0 1 1.09 1.09l-2.28 6.04a.6.6 0 0 1-.35.35l-6.04 2.28a.85.85 0 0 1-1.09-1.09L9.4 9.75a.6.6 0 0 1 .35-.35zM10.75 12a1.25 1.25 0 1 0 2.5 0 1.25 1.25 0 1 0-2.5 0z"
        />
      </Svg>
    </Animated.View>
  );
}
