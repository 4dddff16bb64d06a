import { type PackageNavigation, packageNavigation } from '#/core/packages/packageNavigation';
import type { ScreenName, ScreenParams } from './Screens';

/**
 * Navigation from code outside the screens. `back` closes the whole passbook; from a screen, `useNavigation().goBack()`
 * goes one screen back.
 */
export const Navigation: PackageNavigation<ScreenName, ScreenParams> = packageNavigation();
