import { PixelRatio } from 'react-native';
import { getWindowSize } from '#/platform/window';

/** The window is narrow, or narrow for its large letters: amounts have less room. */
export const isNarrow = getWindowSize().width / PixelRatio.getFontScale() < 340;
