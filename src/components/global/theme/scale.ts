import { Dimensions, StatusBar } from 'react-native';
import { isIOS } from '#/platform/build';
import { getWindowSize } from '#/platform/window';

/** The screen width of the designs. */
const DESIGN_WIDTH = 420;

/** The window's size at the start. All sizes are computed from it once, so that screens never jump. */
export const windowDimensions = { ...Dimensions.get('window'), ...getWindowSize() };
export const deviceWidth = windowDimensions.width;
export const deviceHeight = windowDimensions.height;

export const statusBarHeight = isIOS || StatusBar.currentHeight ? 60 : 36;

// Rounds halves up, also for negative sizes.
const round = (value: number) => Math.floor(value + 0.5);
const toPixelGrid = (points: number) => round(points * windowDimensions.scale) / windowDimensions.scale;

/**
 * Converts a size in the designs to this phone. A larger system font size makes it smaller, so that rows keep their
 * layout.
 */
export const scale = (size: number) =>
  toPixelGrid(round((size * deviceWidth) / (DESIGN_WIDTH * windowDimensions.fontScale)));

/**
 * Like `scale`, but doesn't shrink when the system's font size grows. It is for the width of cards in a row, whose
 * texts need the space, and for anything that would become hard to see or to tap.
 */
export const scaleByWidth = (size: number) => scale(size * windowDimensions.fontScale);

/** The width of lines and borders. They stay visible at any text size. */
export const lineWidth = Math.max(1, scale(1));

const percentOf = (whole: number, percent: number | string) => toPixelGrid((whole * Number(percent)) / 100);

export const getScreenWidth = (percent: number | string) => percentOf(getWindowSize().width, percent);
export const getScreenHeight = (percent: number | string) => percentOf(getWindowSize().height, percent);
