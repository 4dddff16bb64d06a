import type { HoldingField, HoldingsRow } from '#/features/reporting/types';
import { shares, sum, twoDecimals } from './figures.ts';
import { holdingsOf } from './holdings.ts';
import { portfolioOf } from './portfolio.ts';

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
export const MUTUAL_FUNDS = { productId: 5, productName: 'Mutual Funds' };

export function positionsOf(userId: number): Position[] {
  const { goals, orders, deposits, securities = [] } = portfolioOf(userId);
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
  const held = holdingsOf(orders).filter(({ units }) => units > 0);
  return [
    ...held.map(({ fund, goalId, folio, invested, value, xirr }): Position => {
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
        invested,
        value,
        xirr,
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
