import { isException, showErrorToast, showInfoToast } from '../toasts';
import { classifyError } from './failure';

/** Tells the customer why a change failed. If the bank may have made it anyway, says only that it is taking longer. */
export function showChangeFailure(error: unknown) {
  const isOutcomeUnknown = classifyError(error) === 'unknown' && !isException(error);
  if (isOutcomeUnknown) showInfoToast('cas.taking_longer');
  else showErrorToast(error);
}
