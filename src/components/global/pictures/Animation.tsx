import { type AnimationProps, Animation as LottieAnimation } from '#/components/animation/Animation';
import AnimationRegistry, { type AnimationName } from './AnimationRegistry';

/** One of the app's animations. */
export const Animation = ({
  name,
  ...animation
}: Omit<AnimationProps, 'document'> & { name: AnimationName }) => (
  <LottieAnimation document={AnimationRegistry.lottieFiles[name]} {...animation} />
);
