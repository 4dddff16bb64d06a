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
import { PRODUCT } from '#/core/user/account';
import { ORDER_TYPES } from './transactionType';

const Instrument = object({
  id: number,
  name: string,
  fullName: string,
  serviceProviderId: number,
  isRecommended: boolean,
  recommendationType: number,
});

/** The bank's fields of an order, both in the cart and before it gets there. */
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
  /** For a fund, one of `ORDER_TYPES`. */
  transactionTypeId: number,
  modeOfTransaction: number,
  isAllUnits: boolean,
  /** Rupees. */
  totalAmount: number,
  /** Units. */
  quantity: number,
  /** The number of units that the order will result in. */
  processUnits: number,

  transactionCount: number,
  frequency: number,
  /** The day of the month on which instalments fall. */
  frequencyDay: number,
  startDateForSip: string,
  endDateForSip: string,
  /** True if the order stops a running SIP, false if it starts one. */
  isStopSip: boolean,

  serviceProviderAccountId: number,
  serviceProviderAccount: object({ accountNumber: string }),
  folioNumber: string,
  sellableQuantity: number,
  /** Held elsewhere. */
  isHeldAway: boolean,

  /** Why the bank objects to the item. The specific message takes precedence. */
  validationMessage: string,
  specificValidationMessage: string,

  /** The details of a deposit, as its form sent them. */
  config: unknown,
};

/** One order in the cart. */
export const CartItem = object({ id: required(number), ...cartItemFields });
export type CartItem = Infer<typeof CartItem>;

const version = {
  id: required(number),
  /** Sent with every change. The bank refuses a change to an older version of the cart. */
  uniqueId: required(string),
};

export const Cart = object({ ...version, cartItems: required(withDefault([], array(CartItem))) });
export type Cart = Infer<typeof Cart>;

const Ids = array(object({ id: required(number), transactionTypeId: number }));

/** The cart with the ids of all its items, including orders that this app can't read. */
export const CartContent = object({ ...version, cartItems: required(withDefault([], Ids)) });
export type CartContent = Infer<typeof CartContent>;

/** The reply to adding items. It may contain only the new items, or all that are in the cart now. */
export const CartAfterAdding = object({ ...version, cartItems: required(Ids) });

/** An order as its form creates it, before it is sent to the bank. The codes are those of the bank's global options. */
export interface NewCartItem {
  instrumentId: number;
  /** The target of a switch or an STP. */
  secondaryInstrumentId?: number;
  /** The folio that the order goes into. If it is missing or null, the order opens a new one. */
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
  /** Rupees. An order by units has a `quantity` instead. */
  totalAmount?: number;
  quantity?: number;
  /** The same number as `quantity`, for orders that rebalancing has proposed in units. */
  processUnits?: number;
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
  /** The version of the cart that the request was made for. */
  cartUniqueId: string;
  cartItems: NewCartItem[];
  /** Set for orders that rebalancing proposes. */
  isBucketInvestment?: boolean;
  /** Sent together with it. In spite of the name, the bank expects the account's id. */
  appUserId?: number;
}

/** A basket of a goal or of a model portfolio. */
export interface AddOrEditCartRequest {
  cartUniqueId: string;
  basketId: number;
  /** Whether the basket belongs to a model portfolio. */
  isBucketInvestment: boolean;
  cartItems: NewCartItem[];
}

export interface EditCartItemRequest {
  cartUniqueId: string;
  cartItem: NewCartItem;
}

/** Selects items of the cart. An empty list lets everything through. */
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
  /** If left out, only items that weren't proposed by rebalancing. "any" selects both kinds. */
  isRebalancingItem?: boolean | 'any';
}

/** The funds that a customer is about to buy, monthly or as a lump sum. */
export const FUND_PURCHASES = {
  productIds: [PRODUCT.mutualFunds],
  transactionTypeIds: ORDER_TYPES.purchase.ids,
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

/** The outcome of an order. A reply without one counts as a lost answer: the order may have been placed. */
export const ConfirmCartResult: Parser<ConfirmCartResult> = (value, missing) => {
  const outcome = Outcome(value, missing);
  return outcome?.orderStatus || outcome?.code === errors.CART_ITEMS_REJECTED ? outcome : undefined;
};
