import { useNavigationType } from '../navigation/navigation';
import { useWhenInFront } from '../navigation/useWhenInFront';
import { useStore } from '../store';
import { tellFailure } from '../toasts';
import { useAsyncLock } from './useAsyncLock';

/** Makes the call. May return what comes next for the customer, such as `() => navigate('dashboard')`. */
// biome-ignore lint/suspicious/noConfusingVoidType: an async function without a `return` has the type Promise<void>.
type Call<Args extends unknown[]> = (...args: Args) => Promise<(() => void) | void>;

/** Replaces the message about a failure. `screen` is the one with the button. */
type OnFailure = (error: unknown, screen: { isFocused(): boolean }) => unknown;

/**
 * For a press that changes something at the bank. If a link has led the customer elsewhere meanwhile, the next step waits
 * until they are back, so that they don't make the change again. If the call fails, they are told why, after their MPIN
 * if the app has locked. Like with `useAsyncLock`, a second press does nothing until the first one has ended.
 */
export const useBankChange = <Args extends unknown[]>(change: Call<Args>, onFailure?: OnFailure) =>
  useBankCall(change, useWhenInFront(), onFailure);

/**
 * Like `useBankChange`, but for a press that only looks something up. If the customer has gone elsewhere meanwhile,
 * nothing opens: they can press again.
 */
export function useBankLookup<Args extends unknown[]>(lookUp: Call<Args>, onFailure?: OnFailure) {
  const navigation = useNavigationType();
  return useBankCall(lookUp, next => navigation.isFocused() && next(), onFailure);
}

function useBankCall<Args extends unknown[]>(
  call: Call<Args>,
  proceed: (next: () => void) => unknown,
  onFailure?: OnFailure,
) {
  const navigation = useNavigationType();
  return useAsyncLock(async (...args: Args) => {
    const userId = useStore.getState().user?.id;
    try {
      const next = await call(...args);
      if (next) await proceed(next);
    } catch (error) {
      if (onFailure) await onFailure(error, navigation);
      else tellFailure(userId, error);
    }
  });
}
