import { packageNavigation } from '#/core/packageNavigation';
import { errorEvent } from '../events/events';

/** Moves between the package's screens; `back` closes the package. */
export const Navigation = packageNavigation(error => errorEvent('Navigation', error as Error));
