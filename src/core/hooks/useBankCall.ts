import { useNavigationType } from '../navigation/navigation';
import { useWhenInFront } from '../navigation/useWhenInFront';
import { tellCustomer } from '../session/tellCustomer';
import { useStore } from '../store';
import { showSuccessToast, tellFailure } from '../toasts';
import { useAsyncLock } from './useAsyncLock';

/** What comes next for the customer, such as `() => navigate('dashboard')`. */
type Next = () => void;

/** `message` tells customers who are elsewhere by then, because of a link or the lock, that the change was made. */
type NextWithMessage = { next: Next; message: string };

/** Makes the call. */
// biome-ignore lint/suspicious/noConfusingVoidType: an async function without a `return` has the type Promise<void>.
type Call<Args extends unknown[], Result = Next> = (...args: Args) => Promise<Result | void>;

/** Replaces the message about a failure. `screen` is the one with the button. */
type OnFailure = (error: unknown, screen: { isFocused(): boolean }) => unknown;

/**
 * For a press that changes something at the bank. If a link has led the customer elsewhere meanwhile, the next step waits
 * until they are back, so that they don't make the change again. If the call fails, they are told why, after their MPIN
 * if the app has locked. Like with `useAsyncLock`, a second press does nothing until the first one has ended.
 *
 * After a change that isn't idempotent, return a `message`, too: the lock may have closed this screen, and the customer
 * might make the change again. Pass `showChangeFailure`, which doesn't ask them to try again after a lost answer.
 */
export function useBankChange<Args extends unknown[]>(
  change: Call<Args, Next | NextWithMessage>,
  onFailure?: OnFailure,
) {
  const whenInFront = useWhenInFront();
  const proceed = (result: Next | NextWithMessage) => {
    if (typeof result === 'function') return whenInFront(result);
    const tellSuccess = () => whenInFront(result.next, () => showSuccessToast(result.message));
    tellCustomer(useStore.getState().user?.id, tellSuccess);
  };
  return useBankCall(change, proceed, onFailure);
}

/**
 * Like `useBankChange`, but for a press that only looks something up. If the customer has gone elsewhere meanwhile,
 * nothing opens: they can press again.
 */
export function useBankLookup<Args extends unknown[]>(lookUp: Call<Args>, onFailure?: OnFailure) {
  const navigation = useNavigationType();
  return useBankCall(lookUp, next => navigation.isFocused() && next(), onFailure);
}

function useBankCall<Args extends unknown[], Result>(
  call: Call<Args, Result>,
  proceed: (result: Result) => unknown,
  onFailure?: OnFailure,
) {
  const navigation = useNavigationType();
  return useAsyncLock(async (...args: Args) => {
    const userId = useStore.getState().user?.id;
    try {
      const result = await call(...args);
      if (result) await proceed(result);
    } catch (error) {
      if (onFailure) await onFailure(error, navigation);
      else tellFailure(userId, error);
    }
  });
}
