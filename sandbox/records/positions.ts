/*
 * Turns a customer's fund holdings, deposits and securities into one flat list of positions, adds
 * such a list up, and groups it into rows. positionsOf reads the portfolio afresh at each call and
 * gives the three sources the same product and amount fields, so the later steps needn't tell them
 * apart. groupedBy splits the list by the chosen fields, runs totalsOf on each group, lets
 * detailsOf add fields that depend on the grouping, and finally gives each row its weight.
 */
import type { HoldingField, HoldingsRow } from '#/bank/portfolio/types';
import type { Asset, Fund } from '../data/funds.ts';
import { DEPOSIT_NAMES, investedIn } from './deposits.ts';
import { percentages, sum, twoDecimals } from './figures.ts';
import { heldNow } from './holdings.ts';
import { portfolioOf } from './portfolio.ts';

/** A single holding, with every field that holdings can be grouped or filtered by. */
export type Position = Record<HoldingField, string | number | undefined> & {
  invested: number;
  value: number;
  /**
   * In per cent. Deposits and securities carry 0, which pulls the average down in rows that mix
   * them with funds.
   */
  xirr: number;
  /**
   * Left out for deposits and securities, and undefined for a fund holding whose goal isn't found.
   */
  goalType?: number;
  recommendation?: number;
  /** The kind of asset that the fund mostly holds. */
  analyticsAssetId?: number;
  analyticsAssetName?: string;
  serviceProviderAccountIsHeldAway?: boolean;
  brokerType?: string;
};

export const PRODUCTS = {
  deposits: { productId: 3, productName: 'FD' },
  demat: { productId: 4, productName: 'Demat' },
};
export const MUTUAL_FUNDS = { productId: 5, productName: 'Mutual Funds' };

/**
 * The order matters twice: the position in this list gives the id, and the earlier kind wins a
 * tie.
 */
const ASSETS: Asset[] = ['Equity', 'Debt', 'Commodities'];

/** The fund's main kind of asset. The analytics use other ids for the kinds. */
function assetOf({ mix }: Fund) {
  // Sorts a copy, because sort would reorder ASSETS itself and so change the ids. A kind that is
  // absent from the mix counts as 0.
  const name = [...ASSETS].sort((a, b) => (mix[b] ?? 0) - (mix[a] ?? 0))[0];
  const assetId = ASSETS.indexOf(name) + 1;
  // A fund that is mostly debt gets assetId 2 and analyticsAssetId 12.
  return { assetId, assetName: name, analyticsAssetId: 10 + assetId, analyticsAssetName: name };
}

export function positionsOf(userId: number): Position[] {
  const { goals, orders, deposits, securities = [] } = portfolioOf(userId);
  // The cast hides that the goal, asset and provider fields are left out. Reading them gives
  // undefined, so code that uses positions must allow for that.
  const simplePosition = (id: number, name: string, invested: number, value: number) =>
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
    ...heldNow(orders).map(({ fund, goalId, folio, invested, value, xirr }): Position => {
      const goal = goals.find(({ id }) => id === goalId);
      return {
        appUserId: userId,
        ...MUTUAL_FUNDS,
        taxAssetId: fund.taxAsset.id,
        taxAssetName: fund.taxAsset.name,
        ...assetOf(fund),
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
        serviceProviderAccountIsHeldAway: Boolean(folio.brokerType),
        brokerType: folio.brokerType,
        recommendation: fund.recommendation,
        invested,
        value,
        xirr,
      };
    }),
    ...deposits.map(deposit => ({
      ...simplePosition(deposit.id, DEPOSIT_NAMES[deposit.code], investedIn(deposit), investedIn(deposit)),
      ...PRODUCTS.deposits,
    })),
    ...securities.map(({ id, name, invested, value }) => ({
      ...simplePosition(id, name, invested, value),
      ...PRODUCTS.demat,
    })),
  ];
}

export function totalsOf(positions: Position[]) {
  const value = sum(positions.map(position => position.value));
  const invested = sum(positions.map(position => position.invested));
  const gain = twoDecimals(value - invested);
  // Both divisions are guarded, so an empty list gives zeros instead of NaN. The xirr is weighted
  // by value: 3000 at 10% and 1000 at 2% give (30,000 + 2000) / 4000 = 8%.
  return {
    totalCurrentValue: value,
    totalInvestedAmount: invested,
    absoluteProfitLoss: gain,
    percentageProfitLoss: invested ? twoDecimals((gain / invested) * 100) : 0,
    xirr: value ? twoDecimals(positions.reduce((all, one) => all + one.xirr * one.value, 0) / value) : 0,
  };
}

/** The fields of a row besides those that it was grouped by. */
function detailsOf(fields: HoldingField[], position: Position, gain: number): HoldingsRow {
  const { goalType, instrumentId, serviceProviderId, recommendation } = position;
  const { analyticsAssetId, analyticsAssetName } = position;
  // Spreading false adds nothing, so a field appears just when its grouping was asked for. The
  // values come from the group's first position.
  return {
    ...(fields.includes('goalId') && { goalType }),
    ...(fields.includes('productId') && { profit: gain }),
    ...(fields.includes('assetId') && { analyticsAssetId, analyticsAssetName }),
    ...(fields.includes('instrumentId') && {
      id: Number(instrumentId),
      productId: Number(position.productId),
      productName: String(position.productName),
      serviceProviderId: serviceProviderId ? Number(serviceProviderId) : undefined,
      instrumentRecommendationType: recommendation,
    }),
  };
}

/**
 * Groups positions by some fields, and adds them up. The largest group comes first. Without fields, there is one row
 * for all.
 */
export function groupedBy(fields: HoldingField[], positions: Position[]): HoldingsRow[] {
  // A missing value joins as an empty string, so positions without a goal share one group. No
  // positions give no rows, even without fields.
  const groups = Map.groupBy(positions, position => fields.map(field => position[field]).join('|'));
  const rows = [...groups.values()].map(group => {
    const named = fields.map(field => [field, group[0][field]]);
    const totals = totalsOf(group);
    // The totals are spread last, so nothing before them can replace a computed figure.
    return {
      ...Object.fromEntries(named),
      ...detailsOf(fields, group[0], totals.absoluteProfitLoss),
      ...totals,
    };
  });
  // Must come before the weights, which are matched to the rows by index.
  rows.sort((a, b) => b.totalCurrentValue - a.totalCurrentValue);
  const weights = percentages(rows.map(row => row.totalCurrentValue));
  return rows.map((row, index) => ({ ...row, weightPercentage: weights[index] }));
}
