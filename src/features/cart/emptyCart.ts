import { currentAccountId } from '#/core/account';
import { fetchCart, removeCartItems } from './api';
import type { Cart } from './types';

/** Takes out all that a cart shows. */
export async function emptyCart(cart: Cart) {
  const cartItemIds = cart.cartItems.map(({ id }) => id);
  if (cartItemIds.length === 0) return;
  try {
    await removeCartItems(cart, currentAccountId(), cartItemIds);
  } catch (error) {
    // Perhaps only the answer was lost.
    const left = await fetchCart(currentAccountId(), { cartItemIds, isRebalancingItem: 'any' });
    if (left.cartItems.length > 0) throw error;
  }
}
