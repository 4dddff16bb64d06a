import type { AccountId } from '#/core/account';
import { cacheService } from '#/core/cache';
import { ApiVersions } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors, Refusal } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, type Settled } from '#/core/http/bodyOf';
import { doubtingRefusals } from '#/core/http/doubtingRefusals';
import { onceRenewed } from '#/core/http/onceRenewed';
import { queryClient } from '#/core/queryClient';
import { filled, list, needed, openRecord, type Reader, record, text } from '#/core/records';
import { CART_ITEM_ID } from './constants';
import {
  type AddOrEditCartRequest,
  type AddToCartRequest,
  Cart,
  type CartFilter,
  ChangedCart,
  type ConfirmCartRequest,
  ConfirmCartResult,
  type EditCartItemRequest,
} from './types';

// Writes fail unless the bank has really done what they ask for. `failureOf` tells what a failure has left behind,
// `showErrorToast` says it to the customer.

const OPEN = {
  productIds: [],
  transactionTypeIds: [],
  goalIds: [],
  goalTypeIds: [],
  transactionSubtypes: [],
  instrumentBosCode: [],
  cartItemIds: [],
};

export const cartPath = (accountId: AccountId) =>
  `OrderExecution/Cart/${accountId}/${API_ENDPOINTS.fetchCartByAccountId}`;

/** The filter as the bank takes it, for the cart and for its groups. */
export function cartParams({ isRebalancingItem = false, isModelPortfolio, ...lists }: CartFilter) {
  return {
    contextFilter: {
      ...OPEN,
      ...lists,
      ...(isModelPortfolio && { isModelPortfolio }),
      ...(isRebalancingItem !== 'any' && { isRebalancingItem }),
    },
  };
}

export async function fetchCart(accountId: AccountId, filter: CartFilter) {
  const params = cartParams(filter);
  return bodyOf(await onceRenewed(() => Api.get(cartPath(accountId), { params })), Cart);
}

const Rejected = record({ code: text, cartItems: list(record({ specificValidationMessage: text })) });
const Changed = record({ uniqueId: needed(text) });

/** Sends a change. Whatever shows the cart reads it anew, also after a failure, behind which the change may stand. */
async function change(accountId: AccountId, path: (string | number | undefined)[], request: object) {
  // A cart that isn't known can't be changed.
  if (!path.every(Boolean)) throw new Refusal(errors.SomethingWentWrong);
  try {
    return await Api.post(`/OrderExecution/Cart/${accountId}/${path.join('/')}`, request);
  } finally {
    queryClient.invalidateQueries({ queryKey: [cartPath(accountId)] });
  }
}

/** The fund house wouldn't take the order, whose form has to be changed. */
export class ItemRejected extends Refusal {}

/** What the bank answers, read; its own words when it rejects the items. */
function acceptedBody<T>(reply: Settled<unknown>, read: Reader<T>) {
  const { code, cartItems } = bodyOf(reply, Rejected);
  if (code !== errors.CART_ITEMS_REJECTED) return bodyOf(reply, read);
  throw new ItemRejected(cartItems?.[0]?.specificValidationMessage || errors.SomethingWentWrong);
}

/**
 * Changes the cart that the customer has seen. The bank refuses a change that the network has sent twice: the cart has
 * another name by then.
 */
const changeSeen = <T>(
  accountId: AccountId,
  path: (string | number | undefined)[],
  request: { cartUniqueId?: string },
  read: (reply: Settled<unknown>) => T,
) =>
  doubtingRefusals(
    async () => read(await change(accountId, path, request)),
    async () => {
      if (!path.every(Boolean)) return true;
      const cart = await fetchCart(accountId, {}).catch(() => undefined);
      return cart?.uniqueId === request.cartUniqueId;
    },
  );

/** The cart after a change. */
const changedCart = (reply: Settled<unknown>) => acceptedBody(reply, ChangedCart);

/** Adds items. The reply has only these, each with the id that it got. */
export async function addToCart(
  cartId: number | undefined,
  accountId: AccountId,
  request: AddToCartRequest,
): Promise<ChangedCart> {
  const added = await changeSeen(accountId, [cartId, API_ENDPOINTS.addToCart], request, changedCart);
  if (added.cartItems.length) await cacheService.set(CART_ITEM_ID, added.cartItems[0].id);
  return added;
}

/** Puts a basket into the cart: what is there already is changed. The reply has only the items of the request. */
export async function addOrEditCart(
  cartId: number | undefined,
  accountId: AccountId,
  request: AddOrEditCartRequest,
): Promise<ChangedCart> {
  return changeSeen(accountId, [cartId, API_ENDPOINTS.addOrEditCart], request, changedCart);
}

export async function editCartItem(
  cartId: number | undefined,
  accountId: AccountId,
  cartItemId: number,
  request: EditCartItemRequest,
): Promise<ChangedCart> {
  const path = [cartItemId, cartId, API_ENDPOINTS.editCartItem];
  const cart = await changeSeen(accountId, path, request, changedCart);
  await cacheService.set(CART_ITEM_ID, cartItemId);
  return cart;
}

/** Takes items out. Gives the `uniqueId` that the cart has from then on. */
export async function removeCartItems(
  cart: Pick<Cart, 'id' | 'uniqueId'> | undefined,
  accountId: AccountId,
  cartItemIds: number[],
): Promise<string> {
  if (!cartItemIds.length) throw new Refusal(errors.SomethingWentWrong);
  const cartUniqueId = cart?.uniqueId;
  const [endpoint, items] =
    cartItemIds.length === 1
      ? [API_ENDPOINTS.removeFromCart, { cartItemId: cartItemIds[0] }]
      : ['removeCartItems', { cartItemIds }];
  const read = (reply: Settled<unknown>) => bodyOf(reply, Changed).uniqueId;
  return changeSeen(accountId, [cart?.id, endpoint], { cartUniqueId, ...items }, read);
}

/**
 * Orders what is in the cart. Nobody may send it again by itself: when a failure leaves open what became of it
 * (`failureOf`), the order may stand.
 */
export async function confirmCart(
  cartId: number | undefined,
  accountId: AccountId,
  { cartUniqueId, cartItemIds, rmReferralCode }: ConfirmCartRequest,
): Promise<ConfirmCartResult> {
  const path = [cartId, `${API_ENDPOINTS.confirmCart}-${ApiVersions.V1}`];
  const body = {
    cartUniqueId,
    cartItemIds,
    isConsent: true,
    ...(rmReferralCode?.trim() && { rmReferralCode }),
  };
  return placed(accountId, cartItemIds, async () =>
    bodyOf(await onceRenewed(() => change(accountId, path, body)), ConfirmCartResult),
  );
}

/** Places an order. What the bank has ordered is no longer in the cart. */
async function placed<Result>(accountId: AccountId, cartItemIds: number[], place: () => Promise<Result>) {
  // An empty list would order nothing, or everything.
  if (!cartItemIds.length) throw new Refusal(errors.SomethingWentWrong);
  return doubtingRefusals(place, () => hasAnyOf(accountId, cartItemIds));
}

/** Whether one of these still waits in the cart. False too when the cart can't be read. */
export async function hasAnyOf(accountId: AccountId, cartItemIds: number[]) {
  const cart = await fetchCart(accountId, { cartItemIds, isRebalancingItem: 'any' }).catch(() => undefined);
  return cart?.cartItems.some(({ id }) => cartItemIds.includes(id)) ?? false;
}

/**
 * What a cart has that it hadn't before: the bank may have put it there though its answer was lost. Nothing when the
 * cart can't be read.
 */
export async function addedSince(before: number[], accountId: AccountId, filter: CartFilter) {
  const cart = await fetchCart(accountId, filter).catch(() => undefined);
  const ids = cart?.cartItems.map(({ id }) => id) ?? [];
  return ids.filter(id => !before.includes(id));
}

const Something = filled(openRecord({}));

/** Books deposits in the cart; no OTP is asked for. Any answer that says something says that they are booked. */
export async function confirmCartForDeposits(
  cart: Pick<Cart, 'id' | 'uniqueId'>,
  accountId: AccountId,
  cartItemIds: number[],
  /** The employee's code and branch, or empty texts. */
  referral: { rmReferralCode: string; branchCode: string },
) {
  const path = [cart.id, API_ENDPOINTS.confirmCartForDeposits];
  const body = { cartUniqueId: cart.uniqueId, cartItemIds, isConsentForDeposit: true, ...referral };
  await placed(accountId, cartItemIds, async () =>
    acceptedBody(await onceRenewed(() => change(accountId, path, body)), Something),
  );
}
