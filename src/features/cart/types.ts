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

/** An order as its form made it, before the bank knows it. Option codes are those of the bank's global options. */
export interface NewCartItem {
  instrumentId: number;
  /** The target of a switch or an STP. */
  secondaryInstrumentId?: number;
  /** The folio that it goes into; without one, or with null, it opens a new one. */
  serviceProviderAccountId?: number | null;
  goalId?: number;
  /** 0 for a new line. */
  lineNumber?: number;
  isAllUnits?: boolean;
  /** A value of MODEOFTRANSACTION. */
  modeOfTransaction?: number;
  /** A value of TRANSACTIONSUBTYPE. */
  transactionSubType?: number;
  /** For a purchase a value of BSEPURCHASETYPE. */
  transactionTypeId?: number;
  /** Rupees, or in its place units. */
  totalAmount?: number;
  quantity?: number;
  /** A value of SYSTEMATICMETHODFREQUENCY; 0 for an order that isn't repeated. */
  frequency?: number;
  /** The day of the month on which instalments fall; the first on `startDateForSip`. */
  frequencyDay?: number;
  startDateForSip?: string;
  endDateForSip?: string;
  transactionCount?: number;
  basketId?: number;
  isModelPortfolio?: boolean;
  isBucketInvestment?: boolean;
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
