import { useState } from 'react';
import { fetchCart } from '#/bank/cart/api';
import type { CartFilter } from '#/bank/cart/types';
import { currentAccountId } from '#/core/account';
import { showErrorToast } from '#/core/toasts';
import { useOnChange } from '#/core/useOnChange';
import { emptyCart } from '#/features/cart/emptyCart';

/**
 * A basket is filled afresh: funds that were left over in it go before others can be chosen, or they would end up in
 * the goal. `isReady` says that they are gone.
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
