/** A share in per cent, or another figure such as years. */
export interface ChartFigure {
  name: string;
  percentage: number;
  showPercentage: boolean;
}

/** The bank's name for everything that has no name of its own. */
export const OTHERS = 'Others';

const SHOWN = 5;

/** A smaller share would show as 0.00%. */
const MIN_SHARE = 0.005;

/**
 * Adds up rows of the same name, in the order of their first appearance. `firstIndex` is the index of a name's first
 * row.
 */
export function mergeByName<Row extends { totalWeight?: number | string }>(
  rows: Row[] | null | undefined,
  nameOf: (row: Row) => string,
): (ChartFigure & { firstIndex: number })[] {
  const merged = new Map<string, ChartFigure & { firstIndex: number }>();
  rows?.forEach((row, index) => {
    const name = nameOf(row);
    const entry = merged.get(name) ?? { name, percentage: 0, showPercentage: true, firstIndex: index };
    merged.set(name, { ...entry, percentage: entry.percentage + (Number(row.totalWeight) || 0) });
  });
  return [...merged.values()];
}

export const largestFirst = (allocations: ChartFigure[]) =>
  [...allocations].sort((a, b) => b.percentage - a.percentage);

/** The largest shares. The bank's "others" come last, with everything that is missing to 100. */
export function topShares(allocations: ChartFigure[]): ChartFigure[] {
  const others = allocations.find(({ name }) => name === OTHERS);
  const top = largestFirst(allocations.filter(share => share !== others)).slice(0, SHOWN);
  const rest = 100 - top.reduce((sum, { percentage }) => sum + percentage, 0);
  const isWhole = allocations.length === 0 || rest < MIN_SHARE;
  return isWhole ? top : [...top, { name: OTHERS, percentage: rest, showPercentage: true }];
}
