import type { Cart, CartFilter, ConfirmCartResult, OrderStatus } from '#/bank/cart/types';
import type { TransactionGroups } from './orderApi';

/** What the customer wants ordered, as it was when they pressed the button. */
export interface CartOrder {
  cart: Pick<Cart, 'id' | 'uniqueId'>;
  items: { id: number; transactionSubType?: number; startDateForSip?: string }[];
  /** By which the cart was read. */
  filter: CartFilter;
  /** Of the employee who assisted. */
  rmReferralCode?: string;
}

/** What the screens that follow say of an order. */
export interface OrderOrigin {
  /** The goal that it is for. */
  goalName?: string;
  /** It sells as well as buys. */
  rebalancing?: boolean;
}

export type GroupKind = 'mobileGroup' | 'emailGroup';

/** Orders that need several codes. */
export interface OtpVerificationParams {
  order: CartOrder;
  origin: OrderOrigin;
  groups: TransactionGroups;
  /** Those that are shown first. */
  type: GroupKind;
}

/** A single order from a holding: it lies in the cart, and its code is on the way. */
export interface TransactionOtpParams {
  transaction: true;
  cartId: number;
  cartUniqueId: string;
  cartItemIds: number[];
  /** The item that the code was made for. */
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
  /** As the analytics call the journey. */
  currentPage?: string;
}

/** What became of an order. */
export interface OrderResultParams {
  /** Absent when nobody knows: the order may have been placed. */
  randomString?: OrderStatus | 'CART_ITEMS_REJECTED';
  confirmCart?: ConfirmCartResult;
  /** Of each item: 1 lump sum, 2 every month. */
  allTransactionTypeIds?: (number | undefined)[];
  /** Whether a SIP begins today; absent where the order doesn't say. One of today's day may begin next month. */
  hasSipToday?: boolean;
  origin?: OrderOrigin;
  /** One of several groups, which wait on the screen below. */
  isOneOfGroups?: boolean;
  /** Others are still to be confirmed. */
  hasMoreGroups?: boolean;
  /** The app has locked meanwhile, which closed the cart and its groups. */
  isCartClosed?: boolean;

  /** A single order from a holding, and of which kind. */
  isSIPLumpsum?: boolean;
  isSWP?: boolean;
  isSTP?: boolean;
}
