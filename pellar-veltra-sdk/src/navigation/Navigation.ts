import { packageNavigation } from '#/core/packages/packageNavigation';
import { errorEvent } from '../events/events';

/** Navigation from code outside the screens. `back` closes the package. */
export const Navigation = packageNavigation(error => errorEvent('Navigation', error as Error));
