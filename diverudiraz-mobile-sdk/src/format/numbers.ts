/** "12,34,567.80": groups the last three digits, then pairs. A missing amount is "0". */
export function formatCurrency(amount?: number | null): string {
  if (!amount) return '0';
  const [, minus, whole, decimals] = /^(-?)(\d+)(\.\d\d)$/.exec(amount.toFixed(2)) ?? [];
  if (!whole) return '0';
  return `${minus}${whole.replace(/(\d)(?=(\d\d)+\d$)/g, '$1,')}${decimals}`;
}

const UNITS = [
  [10_000_000, 'Cr'],
  [100_000, 'L'],
  [1000, 'K'],
] as const;

/** "1.23Cr", "2.50L", "1K". Smaller and negative numbers are left as they are. */
export function nFormatter(value = 1): string {
  const [size, name] = UNITS.find(([least]) => value >= least) ?? [];
  return size ? `${(value / size).toFixed(2).replace('.00', '')}${name}` : String(value);
}

export const sumOf = (amounts: (number | undefined)[]) =>
  amounts.reduce<number>((sum, amount = 0) => sum + amount, 0);

/** Rounded to two decimals; 0 if the total is 0. */
export const getPercentage = (part: number, total: number) =>
  total > 0 ? Number(((part * 100) / total).toFixed(2)) : 0;

export const formatFloatNumber = (value: number | string, digits = 1) => Number(value).toFixed(digits);

/** Also works for amounts that arrive as strings. */
export const isNumberNegative = (value?: number | string | null) => String(value).startsWith('-');

export const getNumPositive = (value: number) => (isNumberNegative(value) ? Math.abs(value) : value);

/** Adds a margin of a tenth above a chart's largest value, or below its smallest one. */
export const getImprovedValuesForGraphs = (value: number, lower = false) =>
  lower ? Math.max(0, Math.floor(value - value / 10)) : Math.ceil(value + value / 10);
