import { getAccountID } from '#/core/account';
import { errors, Refusal } from '#/core/errors';
import { useStore } from '#/core/store';
import { addToCart, fetchCart, removeCartItems } from '#/features/cart/api';
import { generateOTP } from '#/features/cart/orderApi';
import type { ChangedCart } from '#/features/cart/types';
import { buildCartItem, cartFilterOf, type Order } from './order';

/**
 * Puts an order into the customer's cart and has the OTP for it sent; gives the cart with nothing but this order. What
 * was put there before and given up goes first: one confirmation is one order, and all else in the cart stays as it is.
 */
export async function placeOrder(order: Order): Promise<ChangedCart> {
  const { user, globalOptionData, ordersGivenUp, setOrdersGivenUp } = useStore.getState();
  const accountId = getAccountID(user);
  const item = buildCartItem(order, globalOptionData);

  const cart = await fetchCart(accountId, cartFilterOf(order));
  const givenUp = cart.cartItems.map(({ id }) => id).filter(id => ordersGivenUp.includes(id));
  const cartUniqueId = givenUp.length ? await removeCartItems(cart, accountId, givenUp) : cart.uniqueId;

  const added = await addToCart(cart.id, accountId, { cartUniqueId, cartItems: [item] });
  const ids = added.cartItems.map(({ id }) => id);
  // Until it is confirmed.
  setOrdersGivenUp([...ordersGivenUp, ...ids]);
  if (!ids.length) throw new Refusal(errors.SomethingWentWrong);
  await generateOTP(ids.at(-1)!);
  return added;
}
