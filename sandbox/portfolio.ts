import type { FamilyParentLink } from '#/features/family/types';
import type { AccountGoal } from '#/features/goals/types';
import type { BankBalanceData, HoldingField, HoldingsRow } from '#/features/reporting/types';
import { remembered } from './bank.ts';
import type { Fund } from './data/funds.ts';
import { seededPortfolio } from './data/portfolios.ts';

/** One scheme, in one folio, for one goal. Amounts are rupees. */
export interface FundHolding {
  fund: Fund;
  goalId: number;
  folio: { id: number; number: string };
  invested: number;
  value: number;
  /** A year's return in per cent. */
  xirr: number;
}

export interface Deposit {
  id: number;
  name: string;
  invested: number;
  maturityAmount: number;
  maturityDate: string;
}

/** A share or a bond in the demat account. */
export interface Security {
  id: number;
  name: string;
  invested: number;
  value: number;
}

export interface Goal extends AccountGoal {
  id: number;
  type: number;
  startDate: string;
  /** The bank advises to look at it. */
  isAlertActive?: boolean;
}

/** A SIP (1), an STP (2) or an SWP (3). */
export interface Plan {
  type: 1 | 2 | 3;
  fund: Fund;
  toFund?: Fund;
  amount: number;
  /** Of the month. */
  day: number;
  /** 2 active, 3 paused. */
  status: 2 | 3;
  goalId: number;
  /** Absent until the first instalment opens one. */
  folioNumber?: string;
  firstExecutionDate: string;
  /** This month's order, as the calendar reads it: 3 paid, 7 failed … */
  orderStatus: number;
}

/** An order that the fund house hasn't confirmed. */
export interface PendingOrder {
  side: 'buy' | 'sell';
  fund: Fund;
  goalId: number;
  amount: number;
}

/** Everything that a customer has with the bank. All figures that the app shows are worked out from it. */
export interface Portfolio {
  goals: Goal[];
  funds: FundHolding[];
  deposits: Deposit[];
  /** Absent without a demat account. */
  securities?: Security[];
  plans: Plan[];
  orders: PendingOrder[];
  account: BankBalanceData;
  /** Whose holdings the customer may see; who may see the customer's; who asks to. */
  children: number[];
  parents: FamilyParentLink[];
  requests: FamilyParentLink[];
}

export const portfolioOf = (userId: number) => remembered('portfolio', userId, () => seededPortfolio(userId));

/** One thing that a customer holds, with every field that holdings can be grouped or filtered by. */
export type Position = Record<HoldingField, string | number | undefined> & {
  invested: number;
  value: number;
  xirr: number;
  goalType?: number;
};

const PRODUCTS = {
  deposits: { productId: 3, productName: 'FD' },
  demat: { productId: 4, productName: 'Demat' },
};
const MUTUAL_FUNDS = { productId: 5, productName: 'Mutual Funds' };

export function positionsOf(userId: number): Position[] {
  const { goals, funds, deposits, securities = [] } = portfolioOf(userId);
  const other = (id: number, name: string, invested: number, value: number) =>
    ({
      appUserId: userId,
      instrumentId: id,
      instrumentName: name,
      instrumentFullName: name,
      invested,
      value,
      xirr: 0,
    }) as Position;
  return [
    ...funds.map(({ fund, goalId, folio, ...figures }): Position => {
      const goal = goals.find(({ id }) => id === goalId);
      return {
        appUserId: userId,
        ...MUTUAL_FUNDS,
        taxAssetId: fund.taxAsset.id,
        taxAssetName: fund.taxAsset.name,
        assetId: fund.taxAsset.id,
        assetName: fund.taxAsset.name,
        instrumentCategoryId: fund.category.id,
        instrumentCategoryName: fund.category.name,
        instrumentId: fund.id,
        instrumentName: fund.name,
        instrumentFullName: fund.fullName,
        goalId,
        goalName: goal?.name,
        goalType: goal?.type,
        serviceProviderAccountId: folio.id,
        serviceProviderAccountNumber: folio.number,
        serviceProviderId: fund.house.id,
        serviceProviderName: fund.house.name,
        ...figures,
      };
    }),
    ...deposits.map(({ id, name, invested }) => ({
      ...other(id, name, invested, invested),
      ...PRODUCTS.deposits,
    })),
    ...securities.map(({ id, name, invested, value }) => ({
      ...other(id, name, invested, value),
      ...PRODUCTS.demat,
    })),
  ];
}

const twoDecimals = (value: number) => Math.round(value * 100) / 100;

export const sum = (values: number[]) => twoDecimals(values.reduce((total, value) => total + value, 0));

/** Shares in per cent with two decimals. They add up to 100: the largest takes what rounding leaves. */
export function shares(values: number[]): number[] {
  const total = values.reduce((all, value) => all + value, 0);
  if (!total) return values.map(() => 0);
  const rounded = values.map(value => twoDecimals((value / total) * 100));
  const largest = rounded.indexOf(Math.max(...rounded));
  return rounded.map((share, place) => (place === largest ? twoDecimals(share + 100 - sum(rounded)) : share));
}

export function totalsOf(positions: Position[]) {
  const value = sum(positions.map(position => position.value));
  const invested = sum(positions.map(position => position.invested));
  const gain = twoDecimals(value - invested);
  return {
    totalCurrentValue: value,
    totalInvestedAmount: invested,
    absoluteProfitLoss: gain,
    percentageProfitLoss: invested ? twoDecimals((gain / invested) * 100) : 0,
    xirr: value ? twoDecimals(positions.reduce((all, one) => all + one.xirr * one.value, 0) / value) : 0,
  };
}

/** Positions added up by some of their fields, the largest group first. Without fields, one row for all. */
export function groupedBy(fields: HoldingField[], positions: Position[]): HoldingsRow[] {
  const groups = Map.groupBy(positions, position => fields.map(field => position[field]).join('|'));
  const rows = [...groups.values()].map(group => {
    const named = fields.map(field => [field, group[0][field]]);
    const goalType = fields.includes('goalId') ? { goalType: group[0].goalType } : {};
    return { ...Object.fromEntries(named), ...goalType, ...totalsOf(group) };
  });
  rows.sort((a, b) => b.totalCurrentValue - a.totalCurrentValue);
  const weights = shares(rows.map(row => row.totalCurrentValue));
  return rows.map((row, place) => ({ ...row, weightPercentage: weights[place] }));
}
