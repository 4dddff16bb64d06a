export const twoDecimals = (value: number) => Math.round(value * 100) / 100;

/** Units have three decimals. */
export const threeDecimals = (value: number) => Math.round(value * 1000) / 1000;

export const sum = (values: number[]) => twoDecimals(values.reduce((total, value) => total + value, 0));

export const isWithin = (value: number, min: number, max: number) => value >= min && value <= max;

/** Percentages with two decimals. They always add up to 100, because the largest one is adjusted. */
export function percentages(values: number[]): number[] {
  const total = values.reduce((all, value) => all + value, 0);
  if (!total) return values.map(() => 0);
  const rounded = values.map(value => twoDecimals((value / total) * 100));
  const largest = rounded.indexOf(Math.max(...rounded));
  return rounded.map((share, index) => (index === largest ? twoDecimals(share + 100 - sum(rounded)) : share));
}
