import dayjs from 'dayjs';
import minMax from 'dayjs/plugin/minMax.js';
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
import type { Fund } from './funds.ts';

dayjs.extend(minMax);

/** A scheme in a folio, with what was paid for it and what it is worth today. */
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

/** A single order; one that succeeded is carried out at the price of its day. */
export function order(
  { fund, goalId, folio }: Pick<Order, 'fund' | 'goalId' | 'folio'>,
  type: Order['type'],
  placedAt: string,
  more: Partial<NewOrder>,
): NewOrder {
  const placed = { fund, goalId, folio, type, placedAt, status: ORDER_STATUS.successful, ...more };
  return isSuccessful(placed as Order) ? carriedOut(placed) : placed;
}

/** Money that moves from one fund to another: the orders of both sides. */
export const switched = (from: Held, to: Held, placedAt: string, more: Partial<NewOrder>): NewOrder[] => [
  order(from, ORDER_TYPE.switchOut, placedAt, { ...more, otherFund: to.fund }),
  order(to, ORDER_TYPE.switchIn, placedAt, { ...more, otherFund: from.fund }),
];

interface PlanSeed {
  from: Held;
  /** Where a transfer goes. */
  to?: Held;
  type?: Plan['type'];
  status?: Plan['status'];
  amount: number;
  day: number;
  /** Instalments that succeeded, and how many there are to be. */
  done: number;
  of: number;
  /** How this month's instalment stands, once its day has come; without it, it succeeded. */
  latest?: Order['status'];
  /** Months without an instalment, up to now. */
  restsFor?: number;
  opensFolio?: boolean;
  stopReason?: string;
}

/** A plan, and the orders that it has placed so far. */
export function planWithOrders(id: number, seed: PlanSeed): { plan: Plan; orders: NewOrder[] } {
  const { from, to, type = PLAN_TYPE.sip, status = PLAN_STATUS.active, amount, day, done, of } = seed;
  const { restsFor = 0, latest, opensFolio, stopReason } = seed;
  const today = dayjs();
  const lastDue = today.date(day).subtract(restsFor + (day > today.date() ? 1 : 0), 'month');
  const isUnsettled = latest !== undefined && lastDue.isSame(today, 'month');
  const placed = done + (isUnsettled ? 1 : 0);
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
    instalments: of,
    skips: status === PLAN_STATUS.paused ? 1 : undefined,
    stopReason,
  };
  const orders = Array.from({ length: placed }, (_, month) => {
    const placedAt = at(first.add(month, 'month'), '09:00:00');
    const more = { plan, amount, ...(isUnsettled && month === done ? { status: latest } : {}) };
    if (to) return switched(from, to, placedAt, more);
    const orderType = type === PLAN_TYPE.swp ? ORDER_TYPE.redemption : ORDER_TYPE.additionalPurchase;
    return [order(from, orderType, placedAt, more)];
  }).flat();
  return { plan, orders };
}

/** The purchase with which a holding began. With the orders after it, it makes the holding what it is today. */
function firstPurchase(held: Held, later: NewOrder[]): NewOrder {
  const { fund, folio } = held;
  const own = later.filter(one => one.folio?.id === folio.id && one.fund === fund) as Order[];
  const unitsOf = (orders: Order[]) => orders.reduce((total, { units = 0 }) => total + units, 0);
  const bought = own.filter(one => isBuy(one) && isSuccessful(one));
  const sold = unitsOf(own.filter(one => isSell(one) && isSuccessful(one)));

  const unitsLeft = held.value / fund.price - unitsOf(bought);
  const paidForThem = held.invested - sum(bought.map(({ amount = 0 }) => amount));
  const price = held.value ? paidForThem / unitsLeft : fund.price / 2;
  const units = threeDecimals(unitsLeft + sold);

  // As long ago as the fund needed to grow from that price, and before everything else in the folio.
  const days = (365 * Math.log(fund.price / price)) / Math.log(1 + fund.growth / 100);
  const earliest = dayjs.min(own.map(({ placedAt }) => dayjs(placedAt))) ?? dayjs();
  const date = dayjs.min(dayjs().subtract(days, 'day'), earliest.subtract(1, 'month'));
  return order(held, ORDER_TYPE.purchase, at(date, '11:20:00'), {
    price: Math.round(price * 10_000) / 10_000,
    units,
    amount: twoDecimals(units * price),
  });
}

/** All orders of a customer, numbered from the oldest on: what was ordered since, and how each holding began. */
export function fundHistory(userId: number, held: Held[], later: NewOrder[] = []): Order[] {
  const all = [...held.map(one => firstPurchase(one, later)), ...later];
  all.sort((a, b) => a.placedAt.localeCompare(b.placedAt));
  return all.map((one, place) => ({ ...one, id: userId * 100_000 + place + 1 }));
}
