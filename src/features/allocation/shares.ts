import type { TFunction } from 'i18next';
import type { TextKey } from '#/core/i18n/i18n';

/** A part of the whole, in per cent as the bank sends it. */
export interface Share {
  label: string;
  value: number;
}

const ASSETS: Record<string, TextKey> = {
  debt: 'common.debt',
  equity: 'common.equity',
  commodities: 'common.commodities',
};

const PRODUCTS: Record<string, TextKey> = {
  fd: 'dashboard.deposits',
  'mutual funds': 'common.mutual_funds',
  demat: 'dashboard_holding.Stocks_and_Bonds',
};

/** A share as the bank sends it. */
export interface Weighted {
  name?: string | null;
  weight?: number | null;
}

/** Sorted by size, without empty shares. If two entries have the same name, they are added up. */
function sharesOf(rows: Weighted[], names: Record<string, TextKey>, t: TFunction): Share[] {
  const shares = new Map<string, number>();
  for (const { name: given, weight } of rows) {
    const name = given ?? '';
    const key = names[name.toLowerCase()];
    const label = key ? t(key) : name;
    if (Number(weight)) shares.set(label, (shares.get(label) ?? 0) + Number(weight));
  }
  return [...shares].map(([label, value]) => ({ label, value })).sort((a, b) => b.value - a.value);
}

export const assetShares = (assets: Weighted[] = [], t: TFunction) => sharesOf(assets, ASSETS, t);

export const productShares = (rows: { productName?: string; weightPercentage?: number }[], t: TFunction) =>
  sharesOf(
    rows.map(({ productName, weightPercentage }) => ({ name: productName, weight: weightPercentage })),
    PRODUCTS,
    t,
  );
