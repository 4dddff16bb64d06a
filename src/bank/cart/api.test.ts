import { errors } from '#/core/errors';
import { classifyError } from '#/core/http/failure';
import { currentAccountId } from '#/core/user/account';
import { callsTo, fault, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../sandbox/bank';
import { cartOf } from '../../../sandbox/records/cart';
import { addToCart, confirmCart, editCartItem, fetchCart, removeCartItems } from './api';

const BLUECHIP = 1001;
const FLEXI = 1002;

const account = () => currentAccountId();

async function add(...instrumentIds: number[]) {
  const { id, uniqueId } = await fetchCart(account(), {});
  const cartItems = instrumentIds.map(instrumentId => ({
    instrumentId,
    modeOfTransaction: 1,
    transactionTypeId: 1,
    transactionSubType: 1,
    totalAmount: 5000,
  }));
  return addToCart(id, account(), { cartUniqueId: uniqueId, cartItems });
}

test('a change to an outdated cart is refused', async () => {
  await signIn('FULL');
  await add(BLUECHIP);
  const added = await add(FLEXI);
  const [item] = added.cartItems;
  const cartItem = { instrumentId: FLEXI, totalAmount: 7000 };
  await editCartItem(added.id, account(), item.id, { cartUniqueId: added.uniqueId, cartItem });
  await expect(removeCartItems(added, account(), [item.id])).rejects.toThrow(errors.SomethingWentWrong);
  const cart = await fetchCart(account(), {});
  expect(cart.cartItems).toMatchObject([
    {},
    { totalAmount: 7000, instrument: { name: 'Aravalli Flexi Cap Fund' } },
  ]);
  await removeCartItems(cart, account(), [item.id]);
  expect((await fetchCart(account(), {})).cartItems).toHaveLength(1);
});

const REJECTED = {
  code: 'CART_ITEMS_REJECTED',
  cartItems: [{ specificValidationMessage: 'This fund is closed.' }],
};

test.each([
  ['an item that the bank rejects', 200, REJECTED, 'refused', 'This fund is closed.'],
  ['a refusal with a message', 412, { error: { message: 'No.', statusCode: 412 } }, 'refused', 'No.'],
  ['a refusal without a message', 403, {}, 'refused', errors.RetryLaterError],
  ['a web page instead of a cart', 200, '<!doctype html>', 'unknown', errors.RetryLaterError],
  ['a cart without items', 200, { id: 1, uniqueId: 'cart' }, 'unknown', errors.RetryLaterError],
  ['a server error', 500, {}, 'unknown', errors.RetryLaterError],
  ['a gateway timeout', 504, {}, 'unknown', errors.RetryLaterError],
  ['a lost connection', 0, {}, 'unknown', errors.RetryLaterError],
])('%s doesn’t count as a success', async (_, status, body, failure, words) => {
  await signIn('FULL');
  fault('addToCart', status, { body });
  const error = await add(BLUECHIP).catch(thrown => thrown);
  expect(classifyError(error)).toBe(failure);
  expect(error.message).toBe(words);
  expect(callsTo('addToCart')).toHaveLength(1);
});

test('a change that the network has sent twice isn’t reported as refused', async () => {
  await signIn('FULL');
  const body = { error: { message: 'Stale cart error', statusCode: 400 } };
  fault('addToCart', 400, { isDone: true, body });
  const error = await add(BLUECHIP).catch(thrown => thrown);
  expect(classifyError(error)).toBe('unknown');
  const { id, uniqueId: cartUniqueId, cartItems } = await fetchCart(account(), {});
  fault('editCartItem', 400, { isDone: true, body });
  const cartItem = { instrumentId: BLUECHIP, totalAmount: 7000 };
  const edit = editCartItem(id, account(), cartItems[0].id, { cartUniqueId, cartItem });
  expect(await edit.catch(classifyError)).toBe('unknown');
});

test('nothing is sent for an unknown cart, or without items', async () => {
  await signIn('FULL');
  const request = { cartUniqueId: '', cartItems: [] };
  await expect(addToCart(undefined, account(), request)).rejects.toThrow();
  await expect(removeCartItems(undefined, account(), [1])).rejects.toThrow();
  await expect(removeCartItems({ id: 1, uniqueId: 'cart' }, account(), [])).rejects.toThrow();
  expect(callsTo('Cart')).toHaveLength(0);
});

test('an order that has left the cart may have been placed, even if the bank refuses the request', async () => {
  await signIn('FULL');
  const { id, uniqueId, cartItems } = await add(BLUECHIP);
  const cartItemIds = cartItems.map(item => item.id);
  const order = () =>
    confirmCart(id, account(), { cartUniqueId: uniqueId, cartItemIds }).catch(classifyError);
  await add(FLEXI);
  // The cart only includes it if it is asked for the orders of a rebalancing, too.
  cartOf(seededCustomer('FULL')).cartItems[0].isRebalancingItem = true;
  expect(await order()).toBe('refused');
  fault('fetchCartByAccountId', 500);
  expect(await order()).toBe('unknown');
  await removeCartItems(await fetchCart(account(), {}), account(), cartItemIds);
  expect(await order()).toBe('unknown');
});
