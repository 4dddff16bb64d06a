import { useNavigationType } from '#/core/navigation/navigation';
import { showErrorToast } from '#/core/toasts';

/**
 * For reads whose screen doesn't show their failure: `read().catch(toastError)`. Once the customer is on another screen,
 * there is no toast: it would seem to be about what they do there.
 */
export function useErrorToast() {
  const { isFocused } = useNavigationType();
  return (error: unknown): never => {
    if (isFocused()) showErrorToast(error);
    throw error;
  };
}
