import type { HoldingsRow } from '#/bank/portfolio/types';

/** The sort orders for holdings. They are in English, whatever the app's language. */
export const HOLDING_SORTS = [
  { title: 'Market Value', by: 'totalCurrentValue' },
  { title: 'Gain', by: 'absoluteProfitLoss' },
  { title: 'Gain Percentage', by: 'percentageProfitLoss' },
] as const;

/** `sort` is an index of `HOLDING_SORTS`. */
export function sortHoldings(holdings: HoldingsRow[], sort: number, isAscending: boolean) {
  const { by } = HOLDING_SORTS[sort];
  const direction = isAscending ? 1 : -1;
  return [...holdings].sort((a, b) => direction * ((a[by] ?? 0) - (b[by] ?? 0)));
}
