import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useOnMount } from '#/core/hooks/useOnMount';
import { type AnimationHandle, AnimationPlayer } from './AnimationPlayer';
import type { LottieDocument } from './lottie';

export interface LottieAnimationProps {
  document: LottieDocument;
  /** Width and height, if they are equal. Otherwise `style` sets them. */
  size?: number;
  /** False: it waits until `play()` is called. */
  autoPlay?: boolean;
  loop?: boolean;
  cover?: boolean;
  /** Called at the end of an animation that doesn't loop. */
  onFinish?: () => void;
  ref?: Ref<AnimationHandle>;
  style?: StyleProp<ViewStyle>;
}

/** An animation. If the phone is set to reduced motion, only its last frame shows. */
export function LottieAnimation({
  document,
  size,
  autoPlay = true,
  loop = true,
  onFinish,
  ref,
  style,
  ...look
}: LottieAnimationProps) {
  const still = useReducedMotion();
  const player = useRef<AnimationHandle>(null);
  useImperativeHandle(ref, () => ({ play: () => (still ? onFinish?.() : player.current?.play()) }));
  useOnMount(() => {
    if (still && autoPlay && !loop) onFinish?.();
  });
  return (
    <AnimationPlayer
      ref={player}
      document={document}
      style={[{ width: size, height: size }, style]}
      {...{ still, autoPlay, loop, onFinish, ...look }}
    />
  );
}
