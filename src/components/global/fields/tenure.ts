export interface Tenure {
  year: number;
  month: number;
  day: number;
}

/** The product: a fixed deposit, a recurring one, or a goal. */
export type TenureProduct = 'FD' | 'RD' | 'Goal' | (string & {});

const range = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);

const YEARS = range(0, 10);
const GOAL_YEARS = range(1, 30);
const ALL_MONTHS = range(0, 11);
/** Below one year, a fixed deposit runs for a number of days, or for six months and more. */
const FIRST_YEAR_MONTHS = [0, ...range(6, 11)];
const QUARTERS = range(0, 9, 3);
const FIRST_YEAR_QUARTERS = [6, 9];
const ALL_DAYS = range(0, 29);
const SHORT_DEPOSIT_DAYS = range(7, 180);
/** Exactly six months aren't possible: it has to be a day more. */
const SIX_MONTHS_DAYS = range(1, 29);
const NONE = [0];

const yearsOf = (product: TenureProduct) => (product === 'Goal' ? GOAL_YEARS : YEARS);

const isLongest = (product: TenureProduct, year: number) => year === yearsOf(product).at(-1);

function monthsOf(product: TenureProduct, { year, month }: Tenure) {
  if (product !== 'FD' && product !== 'Goal' && product !== 'RD') return FIRST_YEAR_MONTHS;
  if (isLongest(product, year)) return NONE;
  if (product === 'RD') return year === 0 ? FIRST_YEAR_QUARTERS : QUARTERS;
  return year > 0 || month > 6 ? ALL_MONTHS : FIRST_YEAR_MONTHS;
}

function daysOf(product: TenureProduct, { year, month }: Tenure) {
  if (isLongest(product, year)) return NONE;
  if (year > 0 || month > 6) return ALL_DAYS;
  return month === 6 ? SIX_MONTHS_DAYS : SHORT_DEPOSIT_DAYS;
}

/** The choices on each wheel, given the other two. */
export const tenureChoices = (product: TenureProduct, tenure: Tenure) => ({
  years: yearsOf(product),
  months: monthsOf(product, tenure),
  days: daysOf(product, tenure),
});

const offeredOrFirst = (choices: number[], value: number) => (choices.includes(value) ? value : choices[0]);

/** Corrects a tenure: a value that a wheel doesn't offer becomes its first one. */
export function correctTenure(product: TenureProduct, tenure: Tenure): Tenure {
  if (product === 'FD' || product === 'Goal') {
    const year = offeredOrFirst(yearsOf(product), tenure.year);
    const month = offeredOrFirst(monthsOf(product, { ...tenure, year }), tenure.month);
    return { year, month, day: offeredOrFirst(daysOf(product, { ...tenure, year, month }), tenure.day) };
  }
  if (product !== 'RD') return tenure;
  // A recurring deposit between two quarters is left as it is. It just can't be saved.
  const { year, month } = tenure;
  if (isLongest(product, year)) return { ...tenure, month: 0 };
  return { ...tenure, month: year === 0 ? Math.max(month, 6) : month };
}

export function isTenureAllowed(product: TenureProduct, { year, month, day }: Tenure): boolean {
  const months = year * 12 + month;
  if (product === 'Goal') return months + day / 30 <= 360;
  if (product !== 'FD') return months >= 6 && months <= 120 && month % 3 === 0;
  if (months === 0) return day > 6;
  return months + day / 30 > 6 && months + day / 30 <= 120;
}
