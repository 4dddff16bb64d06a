import { Dimensions, Platform, useWindowDimensions } from 'react-native';

/** The largest phone that the browser build shows. A window that has the room frames it. `public/index.html` draws that. */
const LARGEST = { width: 480, height: 960 };
const ROOMY = 600;
const MARGIN = 24;

function framed({ width, height }: { width: number; height: number }) {
  if (Platform.OS !== 'web') return { width, height };
  const isRoomy = width >= ROOMY && height >= ROOMY;
  return {
    width: Math.min(width, LARGEST.width),
    height: isRoomy ? Math.min(height - 2 * MARGIN, LARGEST.height) : height,
  };
}

/** The size of the app's own window, now. */
export const getWindowSize = () => framed(Dimensions.get('window'));

/** The same for what is drawn, which follows a window that changes. */
export const useWindowSize = () => framed(useWindowDimensions());
