import { isPurchase } from '#/bank/cart/transactionType';
import type { CartItem } from '#/bank/cart/types';
import { SIPTransactionSubType } from '#/core/constants';
import { convertToIST } from '#/core/dates/dates';

type PayableField =
  | 'transactionTypeId'
  | 'transactionSubType'
  | 'totalAmount'
  | 'startDateForSip'
  | 'validationMessage'
  | 'folioNumber'
  | 'serviceProviderAccount';

/** The fields of an order that the payment needs, in any kind of review. */
export interface PayableItem extends Partial<Pick<CartItem, PayableField>> {
  /** In a goal's basket, the text of the folio. */
  serviceProviderNumber?: string;
  /** False for an unticked item in a basket, which isn't ordered. */
  isSelected?: boolean;
}

export const startsToday = ({ startDateForSip }: PayableItem, today: string) =>
  Boolean(startDateForSip) && convertToIST(startDateForSip, 'YYYY-MM-DD') === today;

/** Amounts in rupees, by when they are due. */
export interface Payable {
  /** SIPs whose first instalment is today. */
  sipToday: number;
  lumpsum: number;
  sipLater: number;
}

/** The cost of all purchases. Sales and SIPs that stop cost nothing. */
export function payableOf(items: PayableItem[], today: string): Payable {
  const payable = { sipToday: 0, lumpsum: 0, sipLater: 0 };
  for (const item of items.filter(isPurchase)) {
    const due =
      item.transactionSubType !== SIPTransactionSubType
        ? 'lumpsum'
        : startsToday(item, today)
          ? 'sipToday'
          : 'sipLater';
    payable[due] += item.totalAmount ?? 0;
  }
  return payable;
}

export const payableToday = ({ sipToday, lumpsum }: Payable) => sipToday + lumpsum;

/**
 * The amount that the bank account must hold. If a SIP of any basket starts today, it must cover all SIPs of the
 * current one.
 */
export const amountToCover = (payable: Payable, coversSips: boolean) =>
  Math.max(payableToday(payable), coversSips ? payable.sipToday + payable.sipLater : 0);

type BalanceState = 'enough' | 'short' | 'unknown' | 'not needed';

/** Whether the balance covers the order. Without an account there is none, and orders that only sell need none. */
export function balanceState(
  balance: number | undefined,
  due: number,
  items: PayableItem[],
  isAccountOpen: boolean,
): BalanceState {
  const isSale = items.length > 0 && !items.some(isPurchase);
  if (isSale) return 'not needed';
  if (balance === undefined) return isAccountOpen ? 'unknown' : 'not needed';
  return balance < due ? 'short' : 'enough';
}

/**
 * Whether an order opens a new folio. For that, the fund house needs all details of the nominees. In the cart, an empty
 * number counts as a folio, so this can't use `folioNumberOf`.
 */
export const needsNewFolio = (items: PayableItem[], isBasket: boolean, newFolio: string) =>
  items
    .filter(isPurchase)
    .some(({ serviceProviderNumber, serviceProviderAccount, folioNumber }) =>
      isBasket
        ? !serviceProviderNumber?.trim() || serviceProviderNumber === newFolio
        : (serviceProviderAccount?.accountNumber ?? folioNumber) === undefined,
    );

interface Order {
  /** What the customer has chosen. */
  items: PayableItem[];
  payable: Payable;
  balance: BalanceState;
  isAccepted: boolean;
  /** The order is being placed. */
  isLoading?: boolean;
  /** The customer wants to credit an employee, but the code isn't valid. */
  isBtnDisabledForInvalidRM?: boolean;
  /** The order must cost something. For reviews without sales. */
  hasToCost?: boolean;
}

/** Whether the order button is disabled. */
export const buttonDisabled = (order: Order) =>
  order.items.length === 0 ||
  order.items.some(({ validationMessage }) => validationMessage) ||
  order.balance === 'short' ||
  order.balance === 'unknown' ||
  !order.isAccepted ||
  Boolean(order.isLoading || order.isBtnDisabledForInvalidRM) ||
  (Boolean(order.hasToCost) && payableToday(order.payable) + order.payable.sipLater <= 0);
