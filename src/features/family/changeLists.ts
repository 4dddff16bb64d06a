import { failureOf } from '#/core/http/failure';
import { queryClient } from '#/core/queryClient';
import { showErrorToast } from '#/core/toasts';

/**
 * Waits until the bank has made a change, and reads the lists anew that show it. False when the bank hasn't agreed; the
 * customer hears why. An answer may get lost, or refuse what the network has sent twice: `isMade` looks whether the
 * change was made all the same.
 */
export async function changeLists(
  change: Promise<unknown>,
  paths: string[],
  isMade: () => Promise<boolean>,
): Promise<boolean> {
  try {
    await change;
  } catch (error) {
    const wasSent = ['refused', 'unknown'].includes(failureOf(error));
    if (!wasSent || !(await isMade().catch(() => false))) {
      showErrorToast(error);
      for (const path of paths) queryClient.invalidateQueries({ queryKey: [path] });
      return false;
    }
  }
  for (const path of paths) queryClient.resetQueries({ queryKey: [path] });
  return true;
}
