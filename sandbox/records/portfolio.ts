import type { AccountGoal } from '#/bank/goals/types';
import type { BankBalanceData } from '#/bank/portfolio/types';
import { remembered } from '../bank.ts';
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
  /** Stocks, unless it says "OT": bonds and others. */
  kind?: 'EQ' | 'OT';
  units?: number;
  /** "Free Balance", unless something binds it. */
  balance?: string;
  /** In which of the customer's demat accounts, counted from 0. */
  account?: number;
}

export interface Goal extends AccountGoal {
  id: number;
  type: number;
  startDate: string;
  /** The bank advises to look at it. */
  isAlertActive?: boolean;
}

/** Everything that a customer has with the bank. All figures that the app shows are worked out from it. */
export interface Portfolio {
  goals: Goal[];
  deposits: Deposit[];
  /** Absent without a demat account. */
  securities?: Security[];
  /** Every order for funds, the oldest first. `holdingsOf` tells what they add up to. */
  orders: Order[];
  plans: Plan[];
  /** What lies in the cart already. */
  inCart?: Omit<StoredItem, 'id'>[];
  account: BankBalanceData;
}

export const portfolioOf = (userId: number) => remembered('portfolio', userId, () => seededPortfolio(userId));
