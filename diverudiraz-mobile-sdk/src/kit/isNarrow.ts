import { PixelRatio } from 'react-native';
import { getWindowSize } from '#/platform/window';

/** Whether the window is narrow for the phone's font size: amounts then have less room. */
export const isNarrow = getWindowSize().width / PixelRatio.getFontScale() < 340;
