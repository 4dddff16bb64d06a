import { isPurchase } from '#/bank/cart/transactionType';
import type { CartItem } from '#/bank/cart/types';
import { SIPTransactionSubType } from '#/core/constants';
import { convertToIST } from '#/core/dates';

type Known = 'transactionTypeId' | 'transactionSubType' | 'totalAmount' | 'startDateForSip';

/** What the payment reads of an order, wherever it is reviewed. */
export interface PayableItem
  extends Partial<Pick<CartItem, Known | 'validationMessage' | 'folioNumber' | 'serviceProviderAccount'>> {
  /** A goal's basket has its folio here, in words. */
  serviceProviderNumber?: string;
  /** False in a basket: it isn't ordered. */
  isSelected?: boolean;
}

export const startsToday = ({ startDateForSip }: PayableItem, today: string) =>
  Boolean(startDateForSip) && convertToIST(startDateForSip, 'YYYY-MM-DD') === today;

/** Rupees, by when they are due. */
export interface Payable {
  /** SIPs whose first instalment is today's. */
  sipToday: number;
  lumpsum: number;
  sipLater: number;
}

/** What the purchases cost. What is sold, and a SIP that ends, costs nothing. */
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
 * What has to be in the account. Once a SIP of any basket starts today, all SIPs of the one in front have to be covered.
 */
export const amountToCover = (payable: Payable, coversSips: boolean) =>
  Math.max(payableToday(payable), coversSips ? payable.sipToday + payable.sipLater : 0);

type BalanceState = 'enough' | 'short' | 'unknown' | 'not needed';

/** Whether the account covers an order. A visitor has none, and who only sells needs none. */
export function balanceState(
  balance: number | undefined,
  due: number,
  items: PayableItem[],
  isSignedIn: boolean,
): BalanceState {
  const isSale = items.length > 0 && !items.some(isPurchase);
  if (isSale) return 'not needed';
  if (balance === undefined) return isSignedIn ? 'unknown' : 'not needed';
  return balance < due ? 'short' : 'enough';
}

/** Whether an order opens a folio, for which the fund house wants to know all about the nominees. */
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
  /** It is on its way already. */
  isLoading?: boolean;
  /** An employee is to be credited whose code isn't valid. */
  isBtnDisabledForInvalidRM?: boolean;
  /** Reviews that know no sale have to cost something. */
  hasToCost?: boolean;
}

/** Whether the order button has to wait. */
export const buttonDisabled = (order: Order) =>
  order.items.length === 0 ||
  order.items.some(({ validationMessage }) => validationMessage) ||
  order.balance === 'short' ||
  order.balance === 'unknown' ||
  !order.isAccepted ||
  Boolean(order.isLoading || order.isBtnDisabledForInvalidRM) ||
  (Boolean(order.hasToCost) && payableToday(order.payable) + order.payable.sipLater <= 0);
