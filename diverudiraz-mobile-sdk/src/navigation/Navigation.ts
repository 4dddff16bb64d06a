import { packageNavigation } from '#/core/packages/packageNavigation';

/**
 * Navigation from code outside the screens. `back` closes the whole passbook; from a screen, `useNavigation().goBack()`
 * goes one screen back.
 */
export const Navigation = packageNavigation();
