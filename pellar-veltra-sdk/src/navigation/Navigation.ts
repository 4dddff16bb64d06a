import { type PackageNavigation, packageNavigation } from '#/core/packages/packageNavigation';
import { errorEvent } from '../events/events';
import type { RouteName, RouteParams } from './routes';

/** Navigation from code outside the screens. `back` closes the package. */
export const Navigation: PackageNavigation<RouteName, RouteParams> = packageNavigation(error =>
  errorEvent('Navigation', error as Error),
);
