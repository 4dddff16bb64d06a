import type { AccountId } from '#/core/account';
import { cacheService } from '#/core/cache';
import { ApiVersions } from '#/core/constants';
import { API_ENDPOINTS } from '#/core/endpoints';
import { errors } from '#/core/errors';
import { Api } from '#/core/http/Api';
import { bodyOf, NoAnswer } from '#/core/http/bodyOf';
import { showErrorToast } from '#/core/toasts';
import { CART_ITEM_ID } from './constants';
import {
  type AddToCartRequest,
  Cart,
  type CartFilter,
  type ConfirmCartRequest,
  type ConfirmCartResult,
} from './types';

const OPEN: Required<CartFilter> = {
  productIds: [],
  transactionTypeIds: [],
  goalIds: [],
  goalTypeIds: [],
  transactionSubtypes: [],
  cartItemIds: [],
  instrumentBosCode: [],
};

export const cartPath = (accountId: AccountId) =>
  `OrderExecution/Cart/${accountId}/${API_ENDPOINTS.fetchCartByAccountId}`;

export const cartParams = (filter: CartFilter) => ({
  contextFilter: { ...OPEN, ...filter, isRebalancingItem: false },
});

export async function fetchCart(accountId: AccountId, filter: CartFilter) {
  return bodyOf(await Api.get(cartPath(accountId), { params: cartParams(filter) }), Cart);
}

/**
 * Adds items and gives the cart. A failure is shown, and gives `error`: true when the session is at fault, false
 * when the bank could not be reached. The bank's own no gives nothing.
 */
export async function addToCart(
  cartId: number,
  accountId: AccountId,
  request: AddToCartRequest,
): Promise<Cart | { error: boolean } | undefined> {
  const path = `/OrderExecution/Cart/${accountId}/${cartId}/${API_ENDPOINTS.addToCart}`;
  try {
    const cart = bodyOf(await Api.post<Cart>(path, request));
    if (cart.cartItems?.length) await cacheService.set(CART_ITEM_ID, cart.cartItems[0].id);
    return cart;
  } catch (error) {
    showErrorToast(error);
    const message = (error as Error)?.message;
    if (message === errors.UnAuthorizedError) return { error: true };
    return error instanceof NoAnswer || message === errors.RetryLaterError ? { error: false } : undefined;
  }
}

/**
 * Orders what is in the cart. A reply that names neither an outcome nor a rejection leaves open what became of it, so
 * nobody may send it again by itself.
 */
export async function confirmCart(
  cartId: number | undefined,
  accountId: AccountId,
  request: ConfirmCartRequest,
): Promise<ConfirmCartResult> {
  const endpoint = `${API_ENDPOINTS.confirmCart}-${ApiVersions.V1}`;
  return bodyOf(await Api.post(`/OrderExecution/Cart/${accountId}/${cartId}/${endpoint}`, request));
}
