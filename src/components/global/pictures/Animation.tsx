import { LottieAnimation, type LottieAnimationProps } from '#/components/animation/LottieAnimation';
import AnimationRegistry, { type AnimationName } from './AnimationRegistry';

/** One of the app's animations. */
export const Animation = ({
  name,
  ...animation
}: Omit<LottieAnimationProps, 'document'> & { name: AnimationName }) => (
  <LottieAnimation document={AnimationRegistry.lottieFiles[name]} {...animation} />
);
