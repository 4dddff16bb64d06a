import { addedSince, addToCart, fetchCart, removeCartItems } from '#/bank/cart/api';
import type { ChangedCart } from '#/bank/cart/types';
import { currentAccountId } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import { failureOf } from '#/core/http/failure';
import { useStore } from '#/core/store';
import { generateOTP } from '#/features/cart/orderApi';
import { forgetOrders, noteOrders } from '#/features/cart/ordersGivenUp';
import { buildCartItem, cartFilterOf, type Order } from './order';

/** The cart without the orders that were put there before and given up. */
export async function tidiedCart(order: Order) {
  const accountId = currentAccountId();
  const { ordersGivenUp } = useStore.getState();
  const { id, uniqueId, cartItems } = await fetchCart(accountId, cartFilterOf(order));
  const ids = cartItems.map(item => item.id);
  const givenUp = ids.filter(itemId => ordersGivenUp.includes(itemId));
  const others = ids.filter(itemId => !givenUp.includes(itemId));
  if (!givenUp.length) return { id, uniqueId, others };
  const tidied = { id, uniqueId: await removeCartItems({ id, uniqueId }, accountId, givenUp), others };
  forgetOrders(givenUp);
  return tidied;
}

/**
 * Puts an order into the customer's cart and has the OTP for it sent; gives the cart with nothing but this order. What
 * was given up goes first: one confirmation is one order, and all else in the cart stays as it is.
 */
export async function placeOrder(order: Order): Promise<ChangedCart> {
  const item = buildCartItem(order, useStore.getState().globalOptionData);
  const cart = await tidiedCart(order);
  const added = await addToCart(cart.id, currentAccountId(), {
    cartUniqueId: cart.uniqueId,
    cartItems: [item],
  }).catch(async error => {
    if (failureOf(error) === 'unknown') {
      noteOrders(await addedSince(cart.others, currentAccountId(), cartFilterOf(order)));
    }
    throw error;
  });
  const ids = added.cartItems.map(({ id }) => id);
  noteOrders(ids);
  if (!ids.length) throw new Refusal(errors.SomethingWentWrong);
  await generateOTP(ids.at(-1)!);
  return added;
}
