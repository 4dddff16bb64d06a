import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { type AnimationHandle, AnimationPlayer } from '#/components/animation/AnimationPlayer';
import AnimationRegistry, { type AnimationName } from './AnimationRegistry';

interface AnimationProps {
  name: AnimationName;
  /** Width and height, when they are equal; otherwise `style` gives them. */
  size?: number;
  /** False: it waits for `play()`. */
  autoPlay?: boolean;
  loop?: boolean;
  cover?: boolean;
  /** Runs at the end of one that doesn't loop. */
  onFinish?: () => void;
  ref?: Ref<AnimationHandle>;
  style?: StyleProp<ViewStyle>;
}

/** One of the app's animations. On a phone that asks for less motion it shows its last frame. */
export function Animation({
  name,
  size,
  autoPlay = true,
  loop = true,
  onFinish,
  ref,
  style,
  ...look
}: AnimationProps) {
  const still = useReducedMotion();
  const player = useRef<AnimationHandle>(null);
  useImperativeHandle(ref, () => ({ play: () => (still ? onFinish?.() : player.current?.play()) }));
  useEffect(() => {
    if (still && autoPlay && !loop) onFinish?.();
  }, []);
  return (
    <AnimationPlayer
      ref={player}
      document={AnimationRegistry.lottieFiles[name]}
      style={[{ width: size, height: size }, style]}
      {...{ still, autoPlay, loop, onFinish, ...look }}
    />
  );
}
