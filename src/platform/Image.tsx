import { type ImageProps, Image as NativeImage } from 'react-native';

/**
 * By default, Android keeps a picture from the web in memory at its full size, however small it is shown. That is a lot
 * for a list.
 */
export const Image = (props: ImageProps) => (
  <NativeImage resizeMode="contain" resizeMethod="resize" {...props} />
);
