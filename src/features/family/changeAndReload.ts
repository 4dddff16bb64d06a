import { ensureMade } from '#/core/http/ensureMade';
import { queryClient } from '#/core/query/queryClient';
import { useStore } from '#/core/store';
import { hideToasts, tellFailure } from '#/core/toasts';

/** Makes a change, then reloads the lists that show it. False if it failed: the customer has been told the reason. */
export async function changeAndReload(
  change: () => Promise<unknown>,
  paths: string[],
  isMade: () => Promise<boolean>,
): Promise<boolean> {
  const userId = useStore.getState().user?.id;
  hideToasts();
  try {
    await ensureMade(change, isMade);
  } catch (error) {
    tellFailure(userId, error);
    // The change may have been made all the same. The reloaded lists will show it.
    for (const path of paths) queryClient.invalidateQueries({ queryKey: [path] });
    return false;
  }
  for (const path of paths) queryClient.resetQueries({ queryKey: [path] });
  return true;
}
