import type { SchemeHolding } from '#/bank/funds/fundQueries';
import type { ColorName } from '#/components/global/theme/colors';
import { roundOffDecimalNumber } from '#/core/money/money';

export interface Allocation {
  name: string;
  /** Of the whole, in per cent. */
  percentage: number;
}

export const OTHERS = 'Others';

export const pieChartColor: ColorName[] = [
  'homeIconColor',
  'lightBlueIcon',
  'dotYellow',
  'chartDotOrange',
  'cardLightGreen',
  'blueHoldingTypeColor',
  'starYellow',
  'cardPink',
  'grayBadgeBgBlur',
  'activeTint',
];

/** Each kind of asset has the same colour everywhere. */
export const pieChartColorObj: Record<string, ColorName> = {
  Equity: 'homeIconColor',
  Debt: 'lightBlueIcon',
  Commodities: 'dotYellow',
};

const largestFirst = (a: Allocation, b: Allocation) => b.percentage - a.percentage;

/** The largest shares. Everything else counts as "others". */
function largestOf(allocations: Allocation[], count: number): Allocation[] {
  const largest = [...allocations].sort(largestFirst).slice(0, count);
  const remainder =
    100 -
    roundOffDecimalNumber(
      largest.reduce((sum, { percentage }) => sum + percentage, 0),
      2,
    );
  if (!largest.length || remainder <= 0) return largest;
  if (!largest.some(({ name }) => name === OTHERS))
    return [...largest, { name: OTHERS, percentage: remainder }];
  return largest.map(one => (one.name === OTHERS ? { ...one, percentage: one.percentage + remainder } : one));
}

/** The slices of a pie in the order of its legend. "Others" come last. */
export function slicesOf(allocations: Allocation[], showMax?: number) {
  const shown = (showMax ? largestOf(allocations, showMax) : allocations)
    .filter(({ percentage }) => percentage > 0)
    .sort((a, b) => Number(a.name === OTHERS) - Number(b.name === OTHERS) || largestFirst(a, b));
  const usedColors = shown.map(({ name }) => pieChartColorObj[name]);
  const unusedColors = pieChartColor.filter(color => !usedColors.includes(color));
  return shown.map(({ name, percentage }) => ({
    name,
    percentage: roundOffDecimalNumber(percentage, 2),
    color: pieChartColorObj[name] ?? unusedColors.shift() ?? 'lightGrayText',
  }));
}

/**
 * A fund's holdings by sector. Those without a sector are left out, and so are sectors that the fund has hedged: a
 * negative sum would raise the share of the others above 100 %.
 */
export function sectorsOf(holdings: SchemeHolding[]): Allocation[] {
  const sums = new Map<string, number>();
  for (const { childSectorName: name, securityExposure = 0 } of holdings)
    if (name && name !== OTHERS) sums.set(name, (sums.get(name) ?? 0) + securityExposure);
  return [...sums]
    .map(([name, percentage]) => ({ name, percentage }))
    .filter(({ percentage }) => percentage > 0);
}

export const byWeight = (holdings: SchemeHolding[]) =>
  [...holdings].sort((a, b) => (b.securityExposure ?? 0) - (a.securityExposure ?? 0));

/** The sum of the first `count` weights. */
export const topSum = (weights: (number | undefined)[], count: number) =>
  weights.slice(0, count).reduce<number>((sum, weight = 0) => sum + weight, 0);
