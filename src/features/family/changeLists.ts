import { ensureMade } from '#/core/http/ensureMade';
import { queryClient } from '#/core/queryClient';
import { showErrorToast } from '#/core/toasts';

/**
 * Waits until the bank has made a change, and reads the lists anew that show it. False when the bank hasn't agreed; the
 * customer hears why.
 */
export async function changeLists(
  change: () => Promise<unknown>,
  paths: string[],
  isMade: () => Promise<boolean>,
): Promise<boolean> {
  try {
    await ensureMade(change, isMade);
  } catch (error) {
    showErrorToast(error);
    // Nobody may be able to tell, and the lists yet show it.
    for (const path of paths) queryClient.invalidateQueries({ queryKey: [path] });
    return false;
  }
  for (const path of paths) queryClient.resetQueries({ queryKey: [path] });
  return true;
}
