import dayjs from 'dayjs';
import { dayIn, dayText, isExchangeOpen, today } from '../records/daysInIndia.ts';
import { sum, threeDecimals, twoDecimals } from '../records/figures.ts';
import {
  carriedOut,
  type Folio,
  isBuy,
  isSell,
  isSuccessful,
  ORDER_STATUS,
  ORDER_TYPE,
  type Order,
} from '../records/orders.ts';
import { PLAN_STATUS, PLAN_TYPE, type Plan } from '../records/plans.ts';
import { priceHistoryOf } from '../records/prices.ts';
import type { Fund } from './funds.ts';

/** A scheme in a folio, with its cost and today's value. */
export interface Held {
  fund: Fund;
  goalId: number;
  folio: Folio;
  invested: number;
  value: number;
}

/** An order before it has a number. */
export type NewOrder = Omit<Order, 'id'>;

const at = (date: dayjs.Dayjs, time: string) => `${date.format('YYYY-MM-DD')}T${time}`;

export const monthsAgo = (months: number, time = '11:20:00') => at(dayjs().subtract(months, 'month'), time);

/** A single order. If it was successful, it has the price of its day. */
export function order(
  { fund, goalId, folio }: Pick<Order, 'fund' | 'goalId' | 'folio'>,
  type: Order['type'],
  placedAt: string,
  more: Partial<NewOrder>,
): NewOrder {
  const placed = { fund, goalId, folio, type, placedAt, status: ORDER_STATUS.successful, ...more };
  return isSuccessful(placed as Order) ? carriedOut(placed) : placed;
}

/** Both orders of a switch or transfer between two funds. */
export const switchOrders = (from: Held, to: Held, placedAt: string, more: Partial<NewOrder>): NewOrder[] => [
  order(from, ORDER_TYPE.switchOut, placedAt, { ...more, otherFund: to.fund }),
  order(to, ORDER_TYPE.switchIn, placedAt, { ...more, otherFund: from.fund }),
];

interface PlanSeed {
  from: Held;
  /** The target of a transfer. */
  to?: Held;
  type?: Plan['type'];
  status?: Plan['status'];
  amount: number;
  day: number;
  /** The number of successful instalments, and the total. */
  done: number;
  total: number;
  /** The status of the latest instalment, if it wasn't successful. */
  latest?: Order['status'];
  /** How many months have been without an instalment. */
  monthsWithoutInstalment?: number;
  opensFolio?: boolean;
  stopReason?: string;
}

/** A plan with the orders that it has placed so far. */
export function planWithOrders(id: number, seed: PlanSeed): { plan: Plan; orders: NewOrder[] } {
  const { from, to, type = PLAN_TYPE.sip, status = PLAN_STATUS.active, amount, day, done, total } = seed;
  const { monthsWithoutInstalment = 0, latest, opensFolio, stopReason } = seed;
  const today = dayjs();
  const lastDue = today.date(day).subtract(monthsWithoutInstalment + (day > today.date() ? 1 : 0), 'month');
  const placed = done + (latest === undefined ? 0 : 1);
  const first = placed ? lastDue.subtract(placed - 1, 'month') : today.date(day);
  const plan: Plan = {
    id,
    type,
    status,
    fund: from.fund,
    toFund: to?.fund,
    goalId: from.goalId,
    folio: opensFolio ? undefined : from.folio,
    amount,
    day,
    firstDate: first.format('YYYY-MM-DD'),
    instalments: total,
    skips: status === PLAN_STATUS.paused ? 1 : undefined,
    stopReason,
  };
  const orders = Array.from({ length: placed }, (_, month) => {
    const placedAt = at(first.add(month, 'month'), '09:00:00');
    const more = { plan, amount, ...(month === done && { status: latest }) };
    if (to) return switchOrders(from, to, placedAt, more);
    const orderType = type === PLAN_TYPE.swp ? ORDER_TYPE.redemption : ORDER_TYPE.additionalPurchase;
    return [order(from, orderType, placedAt, more)];
  }).flat();
  return { plan, orders };
}

/** Days on which the exchange was open, at regular distances, counted back from today. */
const exchangeDays = (from: number, to: number, step: number) =>
  Array.from(
    { length: Math.max(Math.ceil((to - from) / step), 0) },
    (_, index) => from + index * step,
  ).filter(days => isExchangeOpen(today() - days));

/**
 * The first two purchases of a holding. Together with all later orders they add up to its value today. The very first
 * one opened the folio. Both have the prices of their days, and round amounts where that is possible.
 */
function firstPurchases(held: Held, later: NewOrder[]): NewOrder[] {
  const { fund, folio } = held;
  const ordersOfHolding = later.filter(one => one.folio?.id === folio.id && one.fund === fund) as Order[];
  const unitsOf = (orders: Order[]) => orders.reduce((total, { units = 0 }) => total + units, 0);
  const bought = ordersOfHolding.filter(one => isBuy(one) && isSuccessful(one));
  const sold = unitsOf(ordersOfHolding.filter(one => isSell(one) && isSuccessful(one)));
  const units = threeDecimals(held.value / fund.price - unitsOf(bought));
  const paid = held.invested - sum(bought.map(({ amount = 0 }) => amount));

  const prices = priceHistoryOf(fund);
  const oldest = Math.max(...ordersOfHolding.map(({ placedAt }) => today() - dayIn(placedAt)), 0);
  const purchase = (days: number, type: Order['type'], more: Partial<NewOrder>) =>
    order(held, type, `${dayText(today() - days)}T11:20:00`, { price: prices[days], ...more });
  // The holding has been sold completely.
  if (!held.value) return [purchase(oldest + 400, ORDER_TYPE.purchase, { units: sold })];

  const earliest = Math.min(oldest + 2200, today() - dayIn(fund.launched));
  const toAdd = exchangeDays(20, earliest, 17);
  let bestMatch = { miss: Number.POSITIVE_INFINITY, first: 0, second: 0, amount: 0 };
  for (const first of exchangeDays(oldest + 30, earliest, 11)) {
    for (const second of toAdd) {
      if (second > first - 60) break;
      const amount = (paid - units * prices[first]) / (1 - prices[first] / prices[second]);
      const rounded = Math.round(amount / 500) * 500;
      const roundingError = Math.abs(amount - rounded);
      if (roundingError < bestMatch.miss && amount > 0.05 * paid && amount < 0.95 * paid)
        bestMatch = { miss: roundingError, first, second, amount: rounded };
    }
  }
  const { first, second, amount } = bestMatch;
  if (!amount) throw new Error(`${fund.name} can’t have grown from ${held.invested} to ${held.value}.`);
  const added = threeDecimals(amount / prices[second]);
  const left = threeDecimals(units - added);
  const opened = threeDecimals(left + sold);
  return [
    purchase(first, ORDER_TYPE.purchase, {
      units: opened,
      amount: twoDecimals(((paid - amount) * opened) / left),
    }),
    purchase(second, ORDER_TYPE.additionalPurchase, { units: added, amount }),
  ];
}

/** All orders of a customer, numbered from the oldest on: the first purchases of each holding, and the later orders. */
export function fundHistory(userId: number, held: Held[], later: NewOrder[] = []): Order[] {
  const all = [...held.flatMap(one => firstPurchases(one, later)), ...later];
  all.sort((a, b) => a.placedAt.localeCompare(b.placedAt));
  return all.map((one, index) => ({ ...one, id: userId * 100_000 + index + 1 }));
}
