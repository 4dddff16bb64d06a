import { PRODUCT } from '#/core/account';
import { errors } from '#/core/errors';
import {
  array,
  boolean,
  type Infer,
  number,
  object,
  type Parser,
  required,
  string,
  unknown,
  withDefault,
} from '#/core/schema';

const Instrument = object({
  id: number,
  name: string,
  fullName: string,
  serviceProviderId: number,
  isRecommended: boolean,
  recommendationType: number,
});

/** What the bank tells of an order, both in the cart and before it gets there. */
export const cartItemFields = {
  cartId: number,
  lineNumber: number,
  productId: number,

  instrumentId: required(number),
  instrument: Instrument,
  instrumentName: string,
  instrumentFullName: string,
  instrumentIsNfo: boolean,
  /** The target of a switch or an STP. */
  secondaryInstrumentId: number,

  goalId: number,
  goal: object({ type: number, endDate: string }),
  basketId: number,
  isModelPortfolio: boolean,
  isRebalancingItem: boolean,

  /** 1 lump sum, 2 every month. */
  transactionSubType: number,
  /** 1 and 2 buy, 3 and 4 sell, 11 switches. */
  transactionTypeId: number,
  modeOfTransaction: number,
  isAllUnits: boolean,
  /** Rupees. */
  totalAmount: number,
  /** Units. */
  quantity: number,
  /** How many units the order will come to. */
  processUnits: number,

  transactionCount: number,
  frequency: number,
  /** The day of the month on which instalments fall. */
  frequencyDay: number,
  startDateForSip: string,
  endDateForSip: string,
  /** The order ends a running SIP. False for one to start. */
  isStopSip: boolean,

  serviceProviderAccountId: number,
  serviceProviderAccount: object({ accountNumber: string }),
  folioNumber: string,
  sellableQuantity: number,
  /** Held with somebody else. */
  isHeldAway: boolean,

  /** What the bank has against it; the specific one wins. */
  validationMessage: string,
  specificValidationMessage: string,

  /** The details of a deposit, as its form sent them. */
  config: unknown,
};

/** One order in the cart. Rules and cards that only read it take this record too. */
export const CartItem = object({ id: required(number), ...cartItemFields });
export type CartItem = Infer<typeof CartItem>;

const version = {
  id: required(number),
  /** Goes with every change. The bank refuses a change to an older version of the cart. */
  uniqueId: required(string),
};

export const Cart = object({ ...version, cartItems: required(withDefault([], array(CartItem))) });
export type Cart = Infer<typeof Cart>;

const Ids = array(object({ id: required(number), transactionTypeId: number }));

/** The cart with the ids of all that is in it, also of orders that this app can't read. */
export const CartContent = object({ ...version, cartItems: required(withDefault([], Ids)) });
export type CartContent = Infer<typeof CartContent>;

/** The answer to an addition. It may name the new items, or all that are in the cart now. */
export const CartAfterAdding = object({ ...version, cartItems: required(Ids) });

/** An order as its form made it, before the bank knows it. Option codes are those of the bank's global options. */
export interface NewCartItem {
  instrumentId: number;
  /** The target of a switch or an STP. */
  secondaryInstrumentId?: number;
  /** The folio that it goes into; without one, or with null, it opens a new one. */
  serviceProviderAccountId?: number | null;
  goalId?: number;
  productId?: number;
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
  /** The details of a deposit. */
  config?: object;
}

export interface AddToCartRequest {
  /** Of the cart that it was made for. */
  cartUniqueId: string;
  cartItems: NewCartItem[];
  /** With what rebalancing proposes, and whose it is. */
  isBucketInvestment?: boolean;
  appUserId?: number;
}

/** One of a goal's or model portfolio's baskets. */
export interface AddOrEditCartRequest {
  cartUniqueId: string;
  basketId: number;
  /** Of a model portfolio. */
  isBucketInvestment: boolean;
  cartItems: NewCartItem[];
}

export interface EditCartItemRequest {
  cartUniqueId: string;
  cartItem: NewCartItem;
}

/** Which of the cart's items are meant. An empty list lets everything through. */
export interface CartFilter {
  productIds?: number[];
  transactionTypeIds?: number[];
  goalIds?: number[];
  goalTypeIds?: number[];
  transactionSubtypes?: number[];
  cartItemIds?: number[];
  /** A kind of deposit. */
  instrumentBosCode?: string | string[];
  isModelPortfolio?: boolean;
  /** Left out: those that no rebalancing has proposed. "any": both. */
  isRebalancingItem?: boolean | 'any';
}

/** The funds that a customer is about to buy, every month or at once. */
export const FUND_PURCHASES = {
  productIds: [PRODUCT.mutualFunds],
  transactionTypeIds: [1, 2],
  transactionSubtypes: [1, 2],
} satisfies CartFilter;

export interface ConfirmCartRequest {
  cartUniqueId: string;
  cartItemIds: number[];
  rmReferralCode?: string;
}

export type OrderStatus = 'Success' | 'Failure' | 'Partial';
const orderStatus: Parser<OrderStatus> = value =>
  value === 'Success' || value === 'Failure' || value === 'Partial' ? value : undefined;

const Outcome = object({
  orderStatus,
  /** "CART_ITEMS_REJECTED": nothing was ordered, and the items say why. */
  code: string,
  cartItems: array(
    object({
      instrument: object({ fullName: string }),
      validationMessage: string,
      specificValidationMessage: string,
    }),
  ),
  orderItems: array(
    object({ orderItemDetails: object({ systematicMethod: object({ frequencyDay: number }) }) }),
  ),
});
export type ConfirmCartResult = Infer<typeof Outcome>;

/** The outcome of an order. A reply that names none counts as a lost answer: the order may have been placed. */
export const ConfirmCartResult: Parser<ConfirmCartResult> = (value, missing) => {
  const outcome = Outcome(value, missing);
  return outcome?.orderStatus || outcome?.code === errors.CART_ITEMS_REJECTED ? outcome : undefined;
};
