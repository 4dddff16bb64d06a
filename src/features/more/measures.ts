import { scale } from '#/components/global/theme/scale';

/** The menu's round upper corners overlap the header, which is taller by this much. */
export const MENU_CORNER = scale(30);
