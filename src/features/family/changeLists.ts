import { queryClient } from '#/core/queryClient';
import { showErrorToast } from '#/core/toasts';

/**
 * Waits until the bank has made a change, and reads the lists anew that show it. False when the bank hasn't agreed; the
 * customer hears why.
 */
export async function changeLists(change: Promise<unknown>, paths: string[]): Promise<boolean> {
  try {
    await change;
  } catch (error) {
    showErrorToast(error);
    // It may have been made all the same, and only the answer be lost.
    for (const path of paths) queryClient.invalidateQueries({ queryKey: [path] });
    return false;
  }
  for (const path of paths) queryClient.resetQueries({ queryKey: [path] });
  return true;
}
