/** A share of a whole in per cent, or another figure, such as years. */
export interface Allocation {
  name: string;
  percentage: number;
  showPercentage: boolean;
}

/** As the bank names what has no name of its own. */
export const OTHERS = 'Others';

const SHOWN = 5;

/** A share below this would read as 0.00%. */
const LEAST = 0.005;

/** Rows of one name added up, in the order in which the names first appear. `place` is that of a name's first row. */
export function mergeByName<Row extends { totalWeight?: number | string }>(
  rows: Row[] | null | undefined,
  nameOf: (row: Row) => string,
): (Allocation & { place: number })[] {
  const merged = new Map<string, Allocation & { place: number }>();
  rows?.forEach((row, place) => {
    const name = nameOf(row);
    const known = merged.get(name) ?? { name, percentage: 0, showPercentage: true, place };
    merged.set(name, { ...known, percentage: known.percentage + (Number(row.totalWeight) || 0) });
  });
  return [...merged.values()];
}

export const largestFirst = (allocations: Allocation[]) =>
  [...allocations].sort((a, b) => b.percentage - a.percentage);

/** The largest shares of a whole. The others stand last, and have what is missing to 100. */
export function topShares(allocations: Allocation[]): Allocation[] {
  const top = largestFirst(allocations).slice(0, SHOWN);
  const others = top.find(({ name }) => name === OTHERS);
  const named = top.filter(share => share !== others);
  const missing = top.length && 100 - top.reduce((sum, { percentage }) => sum + percentage, 0);
  if (missing < LEAST) return others ? [...named, others] : named;
  return [...named, { name: OTHERS, percentage: missing + (others?.percentage ?? 0), showPercentage: true }];
}
