import { getFontScale } from '#/components/packages/fontScale';
import { getWindowSize } from '#/platform/window';

/** Whether the window is narrow for the phone's font size: amounts then have less room. */
export const isNarrow = getWindowSize().width / getFontScale() < 340;
