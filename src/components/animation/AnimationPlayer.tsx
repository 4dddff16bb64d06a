/*
 * Plays a Lottie document in the phones' player and hands its owner a `play` function. The
 * browser's player takes the same props from here, so both have to honour a change to them.
 */
import LottieView from 'lottie-react-native';
import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LottieDocument } from './lottie';

export interface AnimationHandle {
  /** Plays from the start. */
  play: () => void;
}

export interface AnimationPlayerProps {
  document: LottieDocument;
  loop: boolean;
  /**
   * Has no effect while `still` is set.
   */
  autoPlay: boolean;
  /** Shows the last frame, without any motion. */
  still: boolean;
  /** Fills the whole area, and crops the animation to it. */
  cover?: boolean;
  /**
   * Called only after a run to the end: a cancelled one is left out.
   */
  onFinish?: () => void;
  ref?: Ref<AnimationHandle>;
  style?: StyleProp<ViewStyle>;
}

export function AnimationPlayer({
  document,
  loop,
  autoPlay,
  still,
  cover,
  onFinish,
  ref,
  style,
}: AnimationPlayerProps) {
  const player = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({
    play() {
      // Rewinds first, because `play` promises a start from the beginning.
      player.current?.reset();
      player.current?.play();
    },
  }));
  return (
    <LottieView
      ref={player}
      source={document}
      loop={loop}
      autoPlay={autoPlay && !still}
      progress={still ? 1 : undefined}
      resizeMode={cover ? 'cover' : 'contain'}
      onAnimationFinish={isCancelled => isCancelled || onFinish?.()}
      style={style}
    />
  );
}
