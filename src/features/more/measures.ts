import { scale } from '#/components/global/theme/scale';

/** The menu's round upper corners lie over the header, which is longer by as much. */
export const MENU_CORNER = scale(30);
