import { type outsideBroker, switchInTranscationId } from '../../src/core/bankConfig.ts';
import type { Fund } from '../data/funds.ts';
import { threeDecimals, twoDecimals } from './figures.ts';
import type { Plan } from './plans.ts';
import { priceOn } from './prices.ts';

export const ORDER_TYPE = {
  /** A purchase that opens a new folio. */
  purchase: 1,
  additionalPurchase: 2,
  redemption: 3,
  bonus: 5,
  payout: 8,
  reinvestment: 9,
  /** A switch or transfer has two orders, one for each fund. */
  switchOut: 10,
  switchIn: switchInTranscationId,
} as const;

export const ORDER_STATUS = {
  initiated: 1,
  sentToFundHouse: 2,
  successful: 3,
  rejected: 4,
  rejectedByFundHouse: 5,
  cancelledByCustomer: 6,
  cancelledByManager: 7,
  paymentFailed: 8,
  failed: 9,
  inProgress: 10,
} as const;

export interface Folio {
  id: number;
  number: string;
  /** Where a folio is held, if it isn't with this bank. */
  brokerType?: 'XKA' | typeof outsideBroker;
}

/** An order for one fund. A customer's holdings are computed from their successful orders. */
export interface Order {
  id: number;
  type: (typeof ORDER_TYPE)[keyof typeof ORDER_TYPE];
  status: (typeof ORDER_STATUS)[keyof typeof ORDER_STATUS];
  fund: Fund;
  /** The other side of a switch or transfer. */
  otherFund?: Fund;
  goalId: number;
  /** Undefined for an order that will open a new folio. */
  folio?: Folio;
  /** The plan that placed it. */
  plan?: Plan;
  /** YYYY-MM-DDTHH:mm:ss */
  placedAt: string;
  /** In rupees. An order has either an amount or units. The price of its day gives the other. */
  amount?: number;
  units?: number;
  price?: number;
  /** Why it failed. */
  remark?: string;
}

const BUYS: number[] = [
  ORDER_TYPE.purchase,
  ORDER_TYPE.additionalPurchase,
  ORDER_TYPE.bonus,
  ORDER_TYPE.reinvestment,
  ORDER_TYPE.switchIn,
];
const SELLS: number[] = [ORDER_TYPE.redemption, ORDER_TYPE.switchOut];
const PENDING: number[] = [ORDER_STATUS.initiated, ORDER_STATUS.sentToFundHouse, ORDER_STATUS.inProgress];

export const isBuy = ({ type }: Order) => BUYS.includes(type);
export const isSell = ({ type }: Order) => SELLS.includes(type);
export const isSuccessful = ({ status }: Order) => status === ORDER_STATUS.successful;
/** Whether the fund house still has to confirm the order. */
export const isPending = ({ status }: Order) => PENDING.includes(status);

/** Carries out an order at the price of its day. From then on, its units are part of the holding. */
export function carriedOut<T extends Omit<Order, 'id'>>(order: T) {
  const price = order.price ?? priceOn(order.fund, order.placedAt);
  const units = order.units ?? threeDecimals((order.amount ?? 0) / price);
  const amount = order.amount ?? twoDecimals(units * price);
  return { ...order, status: ORDER_STATUS.successful, price, units, amount };
}
