import type { Context } from 'hono';
import type { AccountGoal } from '#/bank/goals/types';
import type { BankBalanceData } from '#/bank/portfolio/types';
import { requireOwner, serviceState } from '../bank.ts';
import { seededPortfolio } from '../data/portfolios.ts';
import type { StoredItem } from './cart.ts';
import type { Deposit } from './deposits.ts';
import type { Order } from './orders.ts';
import type { Plan } from './plans.ts';

/** A share or a bond in the demat account. */
export interface Security {
  id: number;
  name: string;
  invested: number;
  value: number;
  /** "EQ" for stocks, which is the default. "OT" for bonds and others. */
  kind?: 'EQ' | 'OT';
  units?: number;
  /** "Free Balance" by default. */
  balance?: string;
  /** The index of the demat account that holds it. */
  account?: number;
}

export interface Goal extends AccountGoal {
  id: number;
  type: number;
  startDate: string;
  /** The bank recommends rebalancing this goal. */
  isAlertActive?: boolean;
}

/** Everything that a customer has with the bank. All figures in the app are computed from it. */
export interface Portfolio {
  goals: Goal[];
  deposits: Deposit[];
  /** Undefined without a demat account. */
  securities?: Security[];
  /** All orders for funds, the oldest first. `holdingsOf` computes the holdings from them. */
  orders: Order[];
  plans: Plan[];
  /** The initial items in the cart. */
  inCart?: Omit<StoredItem, 'id'>[];
  account: BankBalanceData;
}

export const portfolioOf = (userId: number) =>
  serviceState('portfolio', userId, () => seededPortfolio(userId));

/** The portfolio of the customer who makes a call. Their account id has to be in its path. */
export const portfolioOfCaller = (c: Context) => portfolioOf(requireOwner(c, 'accountId').id);
