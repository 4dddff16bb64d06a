import { tellCustomer } from '../session/tellCustomer';
import { useStore } from '../store';
import { isException, showErrorToast, showInfoToast } from '../toasts';
import { classifyError } from './failure';

/**
 * Tells the customer why a change failed, after their MPIN if the app has locked. If the bank may have made it anyway,
 * says only that it is taking longer.
 */
export function showChangeFailure(error: unknown) {
  const isOutcomeUnknown = classifyError(error) === 'unknown' && !isException(error);
  tellCustomer(useStore.getState().user?.id, () => {
    if (isOutcomeUnknown) showInfoToast('cas.taking_longer');
    else showErrorToast(error);
  });
}
