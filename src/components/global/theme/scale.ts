import { Dimensions, StatusBar } from 'react-native';
import { isIOS } from '#/platform/build';
import { getWindowSize } from '#/platform/window';

/** The width that the designs are drawn for. */
const DESIGN_WIDTH = 420;

/** The window as it was at start. Sizes are worked out from it once, so that a screen never jumps. */
export const windowDimensions = { ...Dimensions.get('window'), ...getWindowSize() };
export const deviceWidth = windowDimensions.width;
export const deviceHeight = windowDimensions.height;

export const statusBarHeight = isIOS || StatusBar.currentHeight ? 60 : 36;

// Halves go upward, for negative sizes too.
const round = (value: number) => Math.floor(value + 0.5);
const toPixelGrid = (points: number) => round(points * windowDimensions.scale) / windowDimensions.scale;

/** The size on this phone of a size in the designs. Larger system text shrinks it, so that rows keep their shape. */
export const scale = (size: number) =>
  toPixelGrid(round((size * deviceWidth) / (DESIGN_WIDTH * windowDimensions.fontScale)));

/** The width of a card that stands in a row. Its texts need it all the more when they are larger. */
export const cardWidth = (size: number) => scale(size * windowDimensions.fontScale);

/** The width of lines and outlines, which stay visible however large the system's text is. */
export const lineWidth = Math.max(1, scale(1));

const share = (whole: number, percent: number | string) => toPixelGrid((whole * Number(percent)) / 100);

export const getScreenWidth = (percent: number | string) => share(getWindowSize().width, percent);
export const getScreenHeight = (percent: number | string) => share(getWindowSize().height, percent);
