import { goBack, navigate } from '#/core/navigation/navigation';
import type { ExitDestination } from './rules';

/** Leaves a web page. It is removed from the stack first, so that Back doesn't lead to a page that has ended. */
export function exitWebPage(destination: ExitDestination) {
  goBack();
  if (destination !== 'back') navigate(...destination);
}
