import { logErrorToCrashlytics } from '#/core/crash';
import { useStore } from '#/core/store';
import { isRunningOnAutomation } from '#/core/threats';
import { askForReview } from '#/platform/storeReview';

/** Asks for a rating after an order, then continues whatever the result is. */
export async function launchInAppReview(goOn: () => void) {
  try {
    if (useStore.getState().isDevice && !(await isRunningOnAutomation())) await askForReview();
  } catch (error) {
    logErrorToCrashlytics(error);
  }
  goOn();
}
