import { useState } from 'react';
import { fetchCart } from '#/bank/cart/api';
import type { CartFilter } from '#/bank/cart/types';
import { useOnChange } from '#/core/hooks/useOnChange';
import { showErrorToast } from '#/core/toasts';
import { currentAccountId } from '#/core/user/account';
import { removeUnordered } from '#/features/cart/emptyCart';

/**
 * Empties a basket before the customer chooses funds for it. Otherwise old ones in it would end up in the goal.
 * Orders that the bank may be working on stay in the cart. `isReady` is true once the others are gone.
 */
export function useEmptiedBasket(filter: CartFilter, mustBeEmptied: boolean, isGoalKnown: boolean) {
  const [state, setState] = useState<'emptying' | 'failed' | 'ready'>(mustBeEmptied ? 'emptying' : 'ready');
  const tryAgain = async () => {
    setState('emptying');
    try {
      await removeUnordered(await fetchCart(currentAccountId(), filter));
      setState('ready');
    } catch (error) {
      showErrorToast(error);
      setState('failed');
    }
  };
  useOnChange(isGoalKnown, () => {
    if (mustBeEmptied && isGoalKnown) tryAgain();
  });
  return { isReady: state === 'ready', isFailing: state === 'failed', tryAgain };
}
