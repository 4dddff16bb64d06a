import { type AnimationProps, Animation as MovingPicture } from '#/components/animation/Animation';
import AnimationRegistry, { type AnimationName } from './AnimationRegistry';

/** One of the app's animations. */
export const Animation = ({
  name,
  ...picture
}: Omit<AnimationProps, 'document'> & { name: AnimationName }) => (
  <MovingPicture document={AnimationRegistry.lottieFiles[name]} {...picture} />
);
