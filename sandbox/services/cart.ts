import { type Context, Hono } from 'hono';
import type { AddOrEditCartRequest, NewCartItem } from '#/bank/cart/types';
import { ApiVersions, cutoff_time_exceeded } from '../../src/core/bankConfig.ts';
import { bodyOf, nextId, requireOwner } from '../bank.ts';
import { isBrief } from '../briefReplies.ts';
import { APPUSERSTATUS, KYCSTATUS, ORDER_CODES, ORDER_REFUSED } from '../codes.ts';
import type { Customer } from '../customers.ts';
import { euinOf } from '../data/employees.ts';
import { cartOf, changeCart, describedItem, itemsOf, type StoredItem } from '../records/cart.ts';
import { canPay, isTooLate, placeItem, postpone, rejectionReason } from '../records/ordering.ts';
import { objectionTo } from '../records/orderRules.ts';
import { refuse } from '../refusal.ts';
import { consumeCodes, groupsFor } from './orderOtp.ts';

const { fresh, additional } = ORDER_CODES.BSEPURCHASETYPE;
const PURCHASES: (number | undefined)[] = [undefined, fresh, additional];
const DEPOSITS = 3;

const filterOf = (c: Context) => JSON.parse(c.req.query('contextFilter') ?? '{}');

/** The cart for a change. Refuses if the customer has seen an older version. */
function cartToChange(c: Context, uniqueId: string) {
  const customer = requireOwner(c, 'accountId');
  const cart = cartOf(customer);
  if (cart.id !== Number(c.req.param('cartId')) || cart.uniqueId !== uniqueId)
    refuse(400, 'Stale cart error');
  return { customer, cart };
}

const isSameOrder = (one: NewCartItem, other: NewCartItem) =>
  one.instrumentId === other.instrumentId &&
  one.transactionSubType === other.transactionSubType &&
  one.goalId === other.goalId &&
  (one.serviceProviderAccountId || undefined) === (other.serviceProviderAccountId || undefined);

const wholeCart = (c: Context) => {
  const customer = requireOwner(c, 'accountId');
  return c.json({ ...cartOf(customer), cartItems: itemsOf(customer, {}) });
};

/** After an addition: the new items, or the whole cart. */
const withAdded = (c: Context, customer: Customer, added: StoredItem[]) =>
  isBrief()
    ? wholeCart(c)
    : c.json({ ...cartOf(customer), cartItems: added.map(item => describedItem(customer, item)) });

function remove(c: Context, uniqueId: string, ids: number[]) {
  const { customer, cart } = cartToChange(c, uniqueId);
  if (!ids.length) refuse(400, 'Choose what to remove.');
  changeCart(
    customer,
    cart.cartItems.filter(({ id }) => !ids.includes(id)),
  );
  return isBrief() ? c.json({ success: true }) : wholeCart(c);
}

/** Refuses orders that aren't possible. Deposits are checked when they are booked. */
function expectPossible(customer: Customer, items: NewCartItem[]) {
  for (const item of items.filter(({ productId }) => productId !== DEPOSITS)) {
    const objection = objectionTo(customer, item);
    if (objection) refuse(400, objection);
  }
}

interface Add {
  cartUniqueId: string;
  cartItems: NewCartItem[];
  /** True for orders from a rebalancing proposal. */
  isBucketInvestment?: boolean;
  appUserId?: number;
}

interface Confirm {
  cartUniqueId: string;
  cartItemIds: number[];
  isConsent?: boolean;
  rmReferralCode?: string;
}

export const cart = new Hono()
  .get('/:accountId/fetchCartByAccountId', c => {
    const customer = requireOwner(c, 'accountId');
    return c.json({ ...cartOf(customer), cartItems: itemsOf(customer, filterOf(c)) });
  })
  .post('/:accountId/:cartId/addToCart', async c => {
    const { cartUniqueId, cartItems, isBucketInvestment, appUserId } = await bodyOf<Add>(c);
    const { customer, cart } = cartToChange(c, cartUniqueId);
    expectPossible(customer, cartItems);
    const isRebalancingItem = Boolean(isBucketInvestment && appUserId);
    const added = cartItems.map((item): StoredItem => ({ ...item, id: nextId(), isRebalancingItem }));
    const isThere = (item: StoredItem) => added.some(one => isSameOrder(one, item));
    const isPurchase = (item: StoredItem) => PURCHASES.includes(item.transactionTypeId);
    if (cart.cartItems.some(item => isPurchase(item) && isThere(item))) {
      refuse(412, 'This scheme is already in your investment cart.', { systemcode: ORDER_REFUSED.inCart });
    }
    // A sale that was never confirmed with its OTP is replaced by the next try.
    changeCart(customer, [...cart.cartItems.filter(item => !isThere(item)), ...added]);
    return withAdded(c, customer, added);
  })
  .post('/:accountId/:cartId/addOrEditCart', async c => {
    const request = await bodyOf<AddOrEditCartRequest>(c);
    const { customer, cart } = cartToChange(c, request.cartUniqueId);
    expectPossible(customer, request.cartItems);
    const { basketId, isBucketInvestment: isModelPortfolio } = request;
    const isThere = (item: StoredItem, wanted: NewCartItem) =>
      item.basketId === basketId &&
      item.instrumentId === wanted.instrumentId &&
      item.transactionSubType === wanted.transactionSubType &&
      item.goalId === wanted.goalId;
    const written = request.cartItems.map((wanted): StoredItem => {
      const old = cart.cartItems.find(item => isThere(item, wanted));
      return { ...old, ...wanted, id: old?.id ?? nextId(), basketId, isModelPortfolio };
    });
    const others = cart.cartItems.filter(({ id }) => !written.some(item => item.id === id));
    changeCart(customer, [...others, ...written]);
    return withAdded(c, customer, written);
  })
  .post('/:accountId/:itemId/:cartId/editCartItem', async c => {
    const { cartUniqueId, cartItem } = await bodyOf<{ cartUniqueId: string; cartItem: NewCartItem }>(c);
    const { customer, cart } = cartToChange(c, cartUniqueId);
    const item = cart.cartItems.find(({ id }) => id === Number(c.req.param('itemId')));
    if (!item) refuse(404, 'This order is no longer in your cart.');
    expectPossible(customer, [{ ...item, ...cartItem }]);
    consumeCodes(customer, [item.id]);
    changeCart(
      customer,
      cart.cartItems.map(one => (one === item ? { ...item, ...cartItem } : one)),
    );
    return wholeCart(c);
  })
  .post('/:accountId/:cartId/removeFromCart', async c => {
    const { cartUniqueId, cartItemId } = await bodyOf<{ cartUniqueId: string; cartItemId: number }>(c);
    return remove(c, cartUniqueId, [cartItemId]);
  })
  .post('/:accountId/:cartId/removeCartItems', async c => {
    const { cartUniqueId, cartItemIds } = await bodyOf<{ cartUniqueId: string; cartItemIds: number[] }>(c);
    return remove(c, cartUniqueId, cartItemIds);
  })
  .get('/:accountId/:cartId/fetchTransactionGroups', c => {
    const customer = requireOwner(c, 'accountId');
    const items = itemsOf(customer, filterOf(c));
    return c.json({ cartId: cartOf(customer).id, ...groupsFor(customer, items) });
  })
  .post(`/:accountId/:cartId/confirmCart-${ApiVersions.V1}`, async c => {
    const { cartUniqueId, cartItemIds = [], isConsent, rmReferralCode } = await bodyOf<Confirm>(c);
    const { customer, cart } = cartToChange(c, cartUniqueId);
    const items = cart.cartItems.filter(({ id }) => cartItemIds.includes(id));
    if (!isConsent || !items.length || items.length !== cartItemIds.length) {
      refuse(400, 'These orders are no longer in your cart.');
    }
    const { done, registered, modified } = KYCSTATUS;
    if (![done, registered, modified].includes(customer.kycStatus)) {
      refuse(412, 'Please complete your KYC to place orders.');
    }
    if (customer.status === APPUSERSTATUS.advisoryUser) {
      refuse(412, 'Advisory customer', { systemcode: ORDER_REFUSED.advisory });
    }
    if (rmReferralCode && !euinOf(rmReferralCode).isEuinAvailable) {
      refuse(412, 'No EUIN', { systemcode: ORDER_REFUSED.employee });
    }
    if (!consumeCodes(customer, cartItemIds)) refuse(412, 'Please confirm your orders with an OTP.');

    const late = items.filter(isTooLate);
    if (late.length) {
      late.forEach(postpone);
      changeCart(customer, cart.cartItems);
      refuse(412, 'The cut-off time has passed.', {
        systemcode: ORDER_REFUSED.tooLate,
        cartItems: late.map(({ instrumentId, frequencyDay, startDateForSip }) => ({
          instrumentId,
          frequencyDay,
          startDateForSip,
          validationMessage: cutoff_time_exceeded,
        })),
      });
    }
    if (!canPay(customer, items)) refuse(400, 'Your balance is too low for these orders.');
    const described = items.map(item => ({
      ...describedItem(customer, item),
      specificValidationMessage: rejectionReason(customer, item),
    }));
    if (described.some(({ specificValidationMessage }) => specificValidationMessage)) {
      return c.json({ code: 'CART_ITEMS_REJECTED', cartItems: described });
    }
    const placed = items.filter(item => placeItem(customer, item)).length;
    changeCart(
      customer,
      cart.cartItems.filter(item => !items.includes(item)),
    );
    return c.json({
      orderStatus: placed === items.length ? 'Success' : placed ? 'Partial' : 'Failure',
      cartItems: described,
      orderItems: items.map(({ transactionSubType, frequencyDay }) => ({
        orderItemDetails:
          transactionSubType === ORDER_CODES.TRANSACTIONSUBTYPE.systematic
            ? { systematicMethod: { frequencyDay } }
            : {},
      })),
    });
  });
