import { goBack, navigate } from '#/core/navigation';
import type { WayOut } from './rules';

/** Leaves a web page. It goes from the stack first, so that Back doesn't lead to a page that has ended. */
export function leaveTo(stop: WayOut) {
  goBack();
  if (stop !== 'back') navigate(...stop);
}
