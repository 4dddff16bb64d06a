import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';

/** Turns on the hints about new features, which show until the customer has seen them. */
export async function setFirstRunFlags() {
  for (const key of [CG_STATEMENT_KEYS.MORE_TAB_BADGE_VISIBLE, CG_STATEMENT_KEYS.TOOL_TIP_CLOSED]) {
    if ((await cacheService.get(key)) === null) await cacheService.set(key, true);
  }
}
