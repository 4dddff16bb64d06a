import { cacheService } from '#/core/cache';
import { CG_STATEMENT_KEYS } from '#/core/cacheKeys';

/** What points to something new shows until it has been seen. */
export async function setFirstRunFlags() {
  for (const key of [CG_STATEMENT_KEYS.MORE_TAB_BADGE_VISIBLE, CG_STATEMENT_KEYS.TOOL_TIP_CLOSED]) {
    if ((await cacheService.get(key)) === null) await cacheService.set(key, true);
  }
}
