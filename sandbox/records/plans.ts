import dayjs from 'dayjs';
import type { Fund } from '../data/funds.ts';
import { type Folio, isSuccessful, type Order } from './orders.ts';

export const PLAN_TYPE = { sip: 1, stp: 2, swp: 3 } as const;
export const PLAN_NAMES = { [PLAN_TYPE.sip]: 'SIP', [PLAN_TYPE.stp]: 'STP', [PLAN_TYPE.swp]: 'SWP' };
export const PLAN_STATUS = { active: 2, paused: 3, expired: 4, stopped: 7 } as const;

/** A monthly plan that buys, transfers or sells. Each instalment is an order. */
export interface Plan {
  id: number;
  type: (typeof PLAN_TYPE)[keyof typeof PLAN_TYPE];
  status: (typeof PLAN_STATUS)[keyof typeof PLAN_STATUS];
  fund: Fund;
  /** The target of a transfer. */
  toFund?: Fund;
  goalId: number;
  /** Undefined until the first instalment opens one. */
  folio?: Folio;
  amount: number;
  /** Of the month. */
  day: number;
  /** YYYY-MM-DD */
  firstDate: string;
  /** The total number. */
  instalments: number;
  /** How many instalments a paused plan leaves out. */
  skips?: number;
  /** The customer's reason for stopping it. */
  stopReason?: string;
}

const BOOKED = 11;

/** The progress of a plan, computed from its orders. */
export function instalmentsSoFar(plan: Plan, orders: Order[]) {
  const planOrders = orders.filter(order => order.plan === plan && order.fund === plan.fund);
  const done = planOrders.filter(isSuccessful);
  const ofThisMonth = planOrders.find(({ placedAt }) => dayjs(placedAt).isSame(dayjs(), 'month'));
  const isRunning = plan.status === PLAN_STATUS.active || plan.status === PLAN_STATUS.paused;
  const isAhead = (day: dayjs.Dayjs) => day.isAfter(dayjs(), 'day');
  const first = dayjs(plan.firstDate);
  const thisMonth = dayjs().date(plan.day);
  const due = isAhead(first) ? first : thisMonth.add(isAhead(thisMonth) ? 0 : 1, 'month');
  return {
    done: done.length,
    previousDate: done.at(-1)?.placedAt.slice(0, 10),
    nextDate: isRunning ? due.add(plan.skips ?? 0, 'month').format('YYYY-MM-DD') : undefined,
    /**
     * For the calendar: the status of this month's order, or 0 if there is none yet. A plan without any orders is
     * booked.
     */
    statusThisMonth: ofThisMonth?.status ?? (planOrders.length ? 0 : BOOKED),
  };
}
