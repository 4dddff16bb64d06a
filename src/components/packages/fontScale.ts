import { PixelRatio } from 'react-native';

/** Android's largest size. iPhones enlarge letters up to 3.6 times, and an amount would be wider than the screen. */
export const MAX_FONT_SCALE = 2;

/** How much the phone's font size enlarges the texts of the packages. */
export const getFontScale = () => Math.min(PixelRatio.getFontScale(), MAX_FONT_SCALE);
