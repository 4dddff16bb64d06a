import { isException, showErrorToast, showInfoToast } from '../toasts';
import { failureOf } from './failure';

/** Says why a change wasn't made. Of one that the bank may have made nobody can say more than that it takes longer. */
export function showChangeFailure(error: unknown) {
  const isOpen = failureOf(error) === 'unknown' && !isException(error);
  if (isOpen) showInfoToast('cas.taking_longer');
  else showErrorToast(error);
}
