import { list, needed, number, openRecord, type Read, text } from '#/core/records';

export const CartItem = openRecord({ id: needed(number), instrumentId: needed(number) });
export type CartItem = Read<typeof CartItem>;

export const Cart = openRecord({
  id: needed(number),
  /** Goes with every change: the bank refuses one that was made to an older cart. */
  uniqueId: needed(text),
  cartItems: list(CartItem),
});
export type Cart = Read<typeof Cart>;

/** An order as its form made it, before the bank knows it. */
export interface NewCartItem {
  instrumentId: number;
  /** The folio that it goes into; null opens a new one. */
  serviceProviderAccountId?: number | null;
  goalId?: number;
  [field: string]: unknown;
}

export interface AddToCartRequest {
  /** Of the cart that it was made for. */
  cartUniqueId: string;
  cartItems: NewCartItem[];
}

/** Which of the cart's items are meant; an empty list leaves a field open. */
export interface CartFilter {
  productIds?: number[];
  transactionTypeIds?: number[];
  goalIds?: number[];
  goalTypeIds?: number[];
  transactionSubtypes?: number[];
  cartItemIds?: number[];
  instrumentBosCode?: string[];
}

export interface ConfirmCartRequest {
  cartUniqueId?: string;
  cartItemIds?: number[];
  isConsent?: boolean;
  rmReferralCode?: string;
}

/** What became of an order. */
export interface ConfirmCartResult {
  orderStatus?: 'Success' | 'Failure' | 'Partial';
  /** "CART_ITEMS_REJECTED": nothing was ordered, and the items say why. */
  code?: string;
  cartItems?: { validationMessage?: string; specificValidationMessage?: string }[];
}
