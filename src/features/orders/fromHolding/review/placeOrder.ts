import { addedSince, addToCart, fetchCart, removeCartItems } from '#/bank/cart/api';
import type { ChangedCart } from '#/bank/cart/types';
import { currentAccountId } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import { failureOf } from '#/core/http/failure';
import { useStore } from '#/core/store';
import { generateOTP } from '#/features/cart/orderApi';
import { forgetOrders, noteOrders } from '#/features/cart/ordersGivenUp';
import { buildCartItem, cartFilterOf, type Order } from './order';

/** Removes orders from the cart that were placed there earlier and given up. */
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
 * Puts an order into the cart, and sends its OTP. Returns the cart with only this order. Orders that were given up are
 * removed first, so that the OTP confirms a single order. Everything else in the cart stays.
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
