import { goBack, navigate } from '#/core/navigation';
import type { WayOut } from './rules';

/** Leaves a page of the web. One that has ended is nothing to come back to. */
export function leaveTo(stop: WayOut) {
  goBack();
  if (stop !== 'back') navigate(...stop);
}
