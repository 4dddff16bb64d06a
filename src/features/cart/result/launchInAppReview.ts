import { logErrorToCrashlytics } from '#/core/crash';
import { useStore } from '#/core/store';
import { isRunningOnAutomation } from '#/core/threats';
import { askForReview } from '#/platform/storeReview';

/** Asks a customer who has just ordered for a rating, and goes on, whatever comes of that. */
export async function launchInAppReview(goOn: () => void) {
  try {
    if (useStore.getState().isDevice && !(await isRunningOnAutomation())) await askForReview();
  } catch (error) {
    logErrorToCrashlytics(error);
  }
  goOn();
}
