import { goBack, navigate } from '#/core/navigation';
import type { Stop } from './rules';

/** Leaves a page of the web. One that has ended is nothing to come back to. */
export function leaveTo(stop: Stop) {
  goBack();
  if (stop !== 'back') navigate(...stop);
}
