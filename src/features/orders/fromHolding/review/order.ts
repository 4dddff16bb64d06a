import { SELL_ALL, SELL_PART, SWITCH } from '#/bank/cart/transactionType';
import type { NewCartItem } from '#/bank/cart/types';
import { analyticsKeys } from '#/core/analytics/analyticsKeys';
import { formatToday, momentDate } from '#/core/dates/dates';
import type { ScreenParams } from '#/core/navigation/routes';
import type { GlobalOptions } from '#/core/types';
import type { TransactionOtpParams } from '#/features/cart/orderTypes';
import { codeOf } from '../../purchaseItem';
import type { RegisteredContact } from './contact';

/** An order from its form, for the review. */
export type Order =
  | ({ kind: 'sell' } & ScreenParams<'sell_journey', 'review_sell'>)
  | ({ kind: 'switch' } & ScreenParams<'switch_journey', 'review_switch'>)
  | ({ kind: 'stp' } & ScreenParams<'stp_journey', 'review_stp'>)
  | ({ kind: 'swp' } & ScreenParams<'swp_journey', 'review_swp'>);

export type OrderKind = Order['kind'];

/** The order in the form that the cart takes. */
export function buildCartItem(order: Order, options: GlobalOptions | null): NewCartItem {
  const { instrumentId, serviceProviderAccountId = null, goalId } = order.fromInstrument;
  const code = (table: string, name: string) => codeOf(options, table, name);
  const shared = { lineNumber: 0, instrumentId: instrumentId!, serviceProviderAccountId, goalId };
  const once = { ...shared, transactionSubType: code('TRANSACTIONSUBTYPE', 'normal') };
  const monthly = { ...shared, transactionSubType: code('TRANSACTIONSUBTYPE', 'systematic') };
  const amount = Number(order.amount);
  switch (order.kind) {
    case 'sell':
      return {
        ...once,
        transactionTypeId: order.isAllUnitsChecked ? SELL_ALL : SELL_PART,
        modeOfTransaction: code('MODEOFTRANSACTION', 'sell'),
        isAllUnits: order.isAllUnitsChecked,
        ...(order.activeBtnIndex === 1 && { quantity: Number(order.unit) }),
        ...(order.activeBtnIndex === 0 && order.amount && { totalAmount: amount }),
      };
    case 'switch':
      return {
        ...once,
        transactionTypeId: SWITCH,
        modeOfTransaction: code('MODEOFTRANSACTION', 'switch'),
        secondaryInstrumentId: order.toInstrument.instrumentId,
        isAllUnits: order.isAllUnitsChecked,
        ...(amount ? { totalAmount: amount } : { quantity: Number(order.unit) }),
      };
    case 'stp':
      return {
        ...monthly,
        transactionTypeId: SWITCH,
        modeOfTransaction: code('MODEOFTRANSACTION', 'switch'),
        secondaryInstrumentId: order.toInstrument.instrumentId,
        totalAmount: amount,
        ...instalmentsOf(order, code('SYSTEMATICMETHODFREQUENCY', 'monthly')),
      };
    case 'swp':
      return {
        ...monthly,
        transactionTypeId: SELL_PART,
        modeOfTransaction: code('MODEOFTRANSACTION', 'sell'),
        totalAmount: amount,
        ...instalmentsOf(order, code('SYSTEMATICMETHODFREQUENCY', 'monthly')),
      };
  }
}

function instalmentsOf(
  { startDate, transactionCount }: { startDate?: string; transactionCount: string },
  frequency: number,
) {
  const startDateForSip = startDate || formatToday();
  return {
    frequency,
    frequencyDay: momentDate(startDateForSip).date(),
    startDateForSip,
    transactionCount: Number(transactionCount),
  };
}

const { Switch_Review_STP, Switch_Review_SWP } = analyticsKeys.pages;

const OTP_PARAMS = {
  sell: { sell: true, isSIPLumpsumRedirection: false },
  switch: { switchType: true, isSIPLumpsumRedirection: false },
  stp: { stp: true, isSIPLumpsumRedirection: true, currentPage: Switch_Review_STP },
  swp: { swp: true, isSIPLumpsumRedirection: true, currentPage: Switch_Review_SWP },
};

/** An order that is in the cart, and waits for its OTP. */
export interface OrderAwaitingOtp {
  cartId: number;
  cartUniqueId: string;
  cartItemId: number;
}

/** The parameters of the OTP screen. */
export function buildOtpParams(
  { kind, fromInstrument }: Order,
  { cartItemId, ...cart }: OrderAwaitingOtp,
  contact: RegisteredContact,
  referralCode: string,
): TransactionOtpParams {
  return {
    transaction: true,
    ...cart,
    cartItemIds: [cartItemId],
    otpCartItem: cartItemId,
    contactNumber: contact.mobile,
    email: contact.email,
    ...OTP_PARAMS[kind],
    ...(kind !== 'sell' && { goalId: fromInstrument.goalId }),
    ...(canBeAssisted(kind) && { rmReferralCode: referralCode }),
  };
}

/** Whether an employee of the bank can be credited: only for orders that buy another scheme. */
export const canBeAssisted = (kind: OrderKind) => kind === 'switch' || kind === 'stp';

interface Readiness {
  areTermsAccepted: boolean;
  contact?: RegisteredContact;
  /** Any balance is enough, even 0. Without one, the bank account couldn't be read. */
  bankBalance?: number | null;
  isPlacing: boolean;
  /** The customer wants to credit an employee, but hasn't entered a valid code yet. */
  isReferralIncomplete: boolean;
}

export const canConfirm = ({
  areTermsAccepted,
  contact,
  bankBalance,
  isPlacing,
  isReferralIncomplete,
}: Readiness) =>
  areTermsAccepted &&
  contact !== undefined &&
  typeof bankBalance === 'number' &&
  !isPlacing &&
  !isReferralIncomplete;
