import dayjs from 'dayjs';
import type { Fund } from '../data/funds.ts';
import { type Folio, isSuccessful, type Order } from './orders.ts';

export const PLAN_TYPE = { sip: 1, stp: 2, swp: 3 } as const;
export const PLAN_STATUS = { active: 2, paused: 3, expired: 4, stopped: 7 } as const;

/** Buys, transfers or sells every month. Each instalment is an order. */
export interface Plan {
  id: number;
  type: (typeof PLAN_TYPE)[keyof typeof PLAN_TYPE];
  status: (typeof PLAN_STATUS)[keyof typeof PLAN_STATUS];
  fund: Fund;
  /** Where a transfer goes. */
  toFund?: Fund;
  goalId: number;
  /** Absent until the first instalment opens one. */
  folio?: Folio;
  amount: number;
  /** Of the month. */
  day: number;
  /** YYYY-MM-DD */
  firstDate: string;
  /** How many there are to be. */
  instalments: number;
  /** A paused one leaves out so many of them. */
  skips?: number;
  /** What the customer said when stopping it. */
  stopReason?: string;
}

const BOOKED = 11;

/** How far a plan has come, by the orders that it placed. */
export function progressOf(plan: Plan, orders: Order[]) {
  const own = orders.filter(order => order.plan === plan && order.fund === plan.fund);
  const done = own.filter(isSuccessful);
  const ofThisMonth = own.find(({ placedAt }) => dayjs(placedAt).isSame(dayjs(), 'month'));
  const isRunning = plan.status === PLAN_STATUS.active || plan.status === PLAN_STATUS.paused;
  const isAhead = (day: dayjs.Dayjs) => day.isAfter(dayjs(), 'day');
  const first = dayjs(plan.firstDate);
  const thisMonth = dayjs().date(plan.day);
  const due = isAhead(first) ? first : thisMonth.add(isAhead(thisMonth) ? 0 : 1, 'month');
  return {
    done: done.length,
    previousDate: done.at(-1)?.placedAt.slice(0, 10),
    nextDate: isRunning ? due.add(plan.skips ?? 0, 'month').format('YYYY-MM-DD') : undefined,
    /** As the calendar reads it: the order's status, or 0 while there is none. A plan that never ran is booked. */
    statusThisMonth: ofThisMonth?.status ?? (own.length ? 0 : BOOKED),
  };
}
