import { Dimensions, Platform } from 'react-native';

/** The widest phone that the browser build shows; wider windows frame it. */
const WIDEST_FRAME = 480;

/** The size of the app's own window, now. */
export function getWindowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Platform.OS === 'web' ? Math.min(width, WIDEST_FRAME) : width, height };
}
