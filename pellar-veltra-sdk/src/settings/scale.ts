import { PixelRatio } from 'react-native';
import { getWindowSize } from '#/platform/window';

const unit = getWindowSize().width / (360 * PixelRatio.getFontScale());

/** The package's layout unit: a window is 360 of them wide, and larger letters make it smaller. Letters don't pass it. */
export const scale = (size: number) => PixelRatio.roundToNearestPixel(Math.round(size * unit));
