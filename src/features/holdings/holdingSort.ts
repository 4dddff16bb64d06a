import type { HoldingsRow } from '#/bank/portfolio/types';

/** By what holdings can be sorted. English in every language. */
export const HOLDING_SORTS = [
  { title: 'Market Value', by: 'totalCurrentValue' },
  { title: 'Gain', by: 'absoluteProfitLoss' },
  { title: 'Gain Percentage', by: 'percentageProfitLoss' },
] as const;

/** `sort` is a place in that table. */
export function sortHoldings(holdings: HoldingsRow[], sort: number, isAscending: boolean) {
  const { by } = HOLDING_SORTS[sort];
  const direction = isAscending ? 1 : -1;
  return [...holdings].sort((a, b) => direction * ((a[by] ?? 0) - (b[by] ?? 0)));
}
