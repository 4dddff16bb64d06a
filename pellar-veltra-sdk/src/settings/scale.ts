import { PixelRatio } from 'react-native';
import { getFontScale } from '#/components/packages/fontScale';
import { getWindowSize } from '#/platform/window';

const unit = getWindowSize().width / (360 * getFontScale());

/**
 * The package's layout unit. A window is 360 units wide; with larger system fonts a unit is smaller, but a border is
 * never too thin to be seen. Font sizes aren't scaled.
 */
export const scale = (size: number) =>
  PixelRatio.roundToNearestPixel(Math.round(size * unit) || Math.sign(size));
