import { useState } from 'react';
import { fetchCart } from '#/bank/cart/api';
import type { CartFilter } from '#/bank/cart/types';
import { currentAccountId } from '#/core/account';
import { showErrorToast } from '#/core/toasts';
import { useOnChange } from '#/core/useOnChange';
import { emptyCart } from '#/features/cart/emptyCart';

/**
 * Empties a basket before the customer chooses funds for it. Otherwise old ones in it would end up in the goal.
 * `isReady` is true once they are gone.
 */
export function useFreshBasket(filter: CartFilter, isWanted: boolean, isKnown: boolean) {
  const [state, setState] = useState<'emptying' | 'failed' | 'ready'>(isWanted ? 'emptying' : 'ready');
  const tryAgain = async () => {
    setState('emptying');
    try {
      await emptyCart(await fetchCart(currentAccountId(), filter));
      setState('ready');
    } catch (error) {
      showErrorToast(error);
      setState('failed');
    }
  };
  useOnChange(isKnown, () => {
    if (isWanted && isKnown) tryAgain();
  });
  return { isReady: state === 'ready', isFailing: state === 'failed', tryAgain };
}
