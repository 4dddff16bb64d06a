import { packageNavigation } from '#/core/packageNavigation';

/**
 * Moves between the passbook's screens from code that is none; `back` closes the passbook. From a screen,
 * `useNavigation().goBack()` leads one screen back.
 */
export const Navigation = packageNavigation();
