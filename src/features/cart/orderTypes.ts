import type { Cart, CartFilter, ConfirmCartResult, OrderStatus } from '#/bank/cart/types';
import type { TransactionGroups } from './orderApi';

/** What the customer has ordered, as it was when they pressed the button. */
export interface CartOrder {
  cart: Pick<Cart, 'id' | 'uniqueId'>;
  items: { id: number; transactionSubType?: number; startDateForSip?: string }[];
  /** The filter that the cart was read with. */
  filter: CartFilter;
  /** The code of the employee who assisted. */
  rmReferralCode?: string;
}

/** What the next screens need to describe the order. */
export interface OrderOrigin {
  /** The goal that it is for. */
  goalName?: string;
  /** The order sells as well as buys. */
  rebalancing?: boolean;
}

export type GroupKind = 'mobileGroup' | 'emailGroup';

/** For orders that need several codes. */
export interface OtpVerificationParams {
  order: CartOrder;
  origin: OrderOrigin;
  groups: TransactionGroups;
  /** The groups that are shown first. */
  type: GroupKind;
}

/** A single order from a holding. It is in the cart, and its code has been sent. */
export interface TransactionOtpParams {
  transaction: true;
  cartId: number;
  cartUniqueId: string;
  cartItemIds: number[];
  /** The cart item that the code confirms. */
  otpCartItem: number;
  /** Where the code went. */
  contactNumber?: string;
  email?: string;
  rmReferralCode?: string;
  isSIPLumpsumRedirection: boolean;
  swp?: boolean;
  stp?: boolean;
  sell?: boolean;
  switchType?: boolean;
  goalId?: number;
  /** The journey's name in analytics. */
  currentPage?: string;
}

/** The outcome of an order. */
export interface OrderResultParams {
  /** Undefined when the outcome isn't known: the order may have been placed. */
  randomString?: OrderStatus | 'CART_ITEMS_REJECTED';
  confirmCart?: ConfirmCartResult;
  /** The ids that the items had in the cart. */
  cartItemIds?: number[];
  /** For each item: 1 lump sum, 2 monthly. */
  allTransactionTypeIds?: (number | undefined)[];
  /**
   * Whether a SIP starts today. Undefined if the order doesn't say. The day of the month isn't enough: such a SIP may
   * start next month.
   */
  hasSipToday?: boolean;
  origin?: OrderOrigin;
  /** Other groups still have to be confirmed. */
  hasMoreGroups?: boolean;
  /** The lock, a notification or a link has led away from the cart in the meantime. */
  hasLeftCart?: boolean;
  /** The goal whose cart it was. */
  goalId?: number;
  /** Below is the screen that a sign-in has opened, or the result of another order, which may not have been read yet. */
  leadsBack?: boolean;

  /** For a single order from a holding: its kind. */
  isSIPLumpsum?: boolean;
  isSWP?: boolean;
  isSTP?: boolean;
}
