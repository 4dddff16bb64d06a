import { ensureMade } from '#/core/http/ensureMade';
import { dropQueries, reloadQueries } from '#/core/query/queryClient';
import { hideToasts } from '#/core/toasts';

/** Makes a change, then reloads the lists that show it. */
export async function changeAndReload(
  change: () => Promise<unknown>,
  paths: string[],
  isMade: () => Promise<boolean>,
) {
  hideToasts();
  await ensureMade(change, isMade).catch(error => {
    // The change may have been made all the same. The reloaded lists will show it.
    reloadQueries(...paths);
    throw error;
  });
  dropQueries(...paths);
}
