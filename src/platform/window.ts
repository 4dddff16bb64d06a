import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** The widest phone that the browser build shows; wider windows frame it. */
const WIDEST_FRAME = 480;

const framed = ({ width, height }: { width: number; height: number }) => ({
  width: Platform.OS === 'web' ? Math.min(width, WIDEST_FRAME) : width,
  height,
});

/** The size of the app's own window, now. */
export const getWindowSize = () => framed(Dimensions.get('window'));

/** The same for what is drawn, which follows a window that changes. */
export const useWindowSize = () => framed(useWindowDimensions());
