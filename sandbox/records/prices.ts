import { assetOf, type Fund, funds } from '../data/funds.ts';
import { dayIn, isExchangeOpen, openDayUntil, today } from './daysInIndia.ts';
import { twoDecimals } from './figures.ts';
import { deviations } from './seededRandom.ts';

export type Priced = Pick<Fund, 'id' | 'price' | 'growth' | 'category'>;

/**
 * How much prices change in a day, in per cent, by words in the category's name: all similar funds together, and each
 * fund on its own.
 */
const MOVES: [kind: string, together: number, alone: number][] = [
  ['Liquid', 0.001, 0.004],
  ['Corporate Bond', 0.04, 0.02],
  ['Gilt', 0.16, 0.03],
  ['Composite', 0.08, 0],
  ['Gold', 0, 0.75],
  ['Hybrid', 0.55, 0.12],
  ['Small Cap', 0.95, 0.5],
  ['Mid Cap', 0.9, 0.35],
  ['', 0.8, 0.15],
];

const YEAR = 365;
/** Prices start on this day. Each date always has the same changes, whenever the sandbox is started. */
const FIRST = dayIn('2016-01-01');
const HISTORY = today() - FIRST + 1;

/** The daily changes of all shares, and of all bonds. */
const markets = { shares: deviations('shares', HISTORY), bonds: deviations('bonds', HISTORY) };

/** Prices return to their trend: this much of a deviation is left a day later. After a month, most of it has gone. */
const DEVIATION_LEFT = 0.9;

const priceHistories = new Map<number, number[]>();

/**
 * The prices of a fund's unit, today's first. They follow the fund's growth, with variations, and don't change while
 * the exchange is closed. Today's price is always the same, and so are the customers' initial holdings.
 */
export function priceHistoryOf({ id, price, growth, category }: Priced): number[] {
  const cached = priceHistories.get(id);
  if (cached) return cached;
  const [, together, alone] = MOVES.find(([kind]) => category.name.includes(kind))!;
  const market = category.name.startsWith('Debt') ? markets.bonds : markets.shares;
  const trend = Math.log(1 + growth / 100) / YEAR;
  let deviation = 0;
  let level = 0;
  const levels = deviations(`fund ${id}`, HISTORY).map((move, index) => {
    if (!isExchangeOpen(FIRST + index)) return level;
    deviation = DEVIATION_LEFT * deviation + (together * market[index] + alone * move) / 50;
    level = deviation + trend * index;
    return level;
  });
  const prices = levels.reverse().map(then => Math.round(price * Math.exp(then - level) * 10_000) / 10_000);
  priceHistories.set(id, prices);
  return prices;
}

const priceAgo = (fund: Priced, days: number) =>
  priceHistoryOf(fund)[Math.max(0, Math.min(days, HISTORY - 1))];

/** What a unit cost on a day. */
export const priceOn = (fund: Priced, day: string) => priceAgo(fund, today() - dayIn(day));

/** The day of the latest prices. */
export const latestDay = () => openDayUntil(today());

/** The last change of the price. On a Sunday, it is the one from Thursday to Friday. */
export function latestMove(fund: Priced) {
  const before = priceAgo(fund, today() - latestDay() + 1);
  return {
    amount: twoDecimals(fund.price - before),
    percentage: twoDecimals((fund.price / before - 1) * 100),
  };
}

const index = (id: number, name: string, category: string, price: number, growth: number) => ({
  name,
  fund: { id, price, growth, category: { id: 0, name: category } },
});

const SHARES = index(1, 'Bharat 100 TRI', 'Equity: Index', 22_000, 11);

/** The benchmarks of funds. Gold has none. */
const BENCHMARKS = {
  Equity: SHARES,
  Hybrid: index(2, 'Bharat Hybrid 65+35 Index', 'Hybrid: Index', 9600, 9.4),
  Debt: index(3, 'Bharat Composite Bond Index', 'Debt: Composite', 4800, 6.9),
  Others: undefined,
};
export const benchmarkOf = ({ category }: Fund) => BENCHMARKS[assetOf(category.name)];

/** In per cent a year. */
export const growthOver = (fund: Priced, years: number) =>
  twoDecimals(((fund.price / priceAgo(fund, years * YEAR)) ** (1 / years) - 1) * 100);

/** In per cent, over less than a year. */
export const gainOver = (fund: Priced, days: number) =>
  twoDecimals((fund.price / priceAgo(fund, days) - 1) * 100);

const MONTHS = 36;
const monthlyReturns = (fund: Priced) =>
  Array.from(
    { length: MONTHS },
    (_, month) => (priceAgo(fund, 30 * month) / priceAgo(fund, 30 * (month + 1)) - 1) * 100,
  );
const mean = (values: number[]) => values.reduce((all, value) => all + value, 0) / values.length;

/** The risk-free interest rate, in per cent a year. */
const RISK_FREE_RATE = 6;

/** The risk that a fund has taken over three years, and its return. */
export function ratiosOf(fund: Fund) {
  const returns = monthlyReturns(fund);
  const benchmark = (benchmarkOf(fund) ?? SHARES).fund;
  const market = monthlyReturns(benchmark);
  const [fundMean, marketMean] = [mean(returns), mean(market)];
  const spread = Math.sqrt(12 * mean(returns.map(one => (one - fundMean) ** 2)));
  const losses = Math.sqrt(12 * mean(returns.map(one => Math.min(one - RISK_FREE_RATE / 12, 0) ** 2)));
  const beta =
    mean(returns.map((one, month) => (one - fundMean) * (market[month] - marketMean))) /
    mean(market.map(one => (one - marketMean) ** 2));
  const gain = growthOver(fund, 3) - RISK_FREE_RATE;
  const alpha = gain - beta * (growthOver(benchmark, 3) - RISK_FREE_RATE);
  return {
    alpha: twoDecimals(alpha),
    beta: twoDecimals(beta),
    sharpeRatio: twoDecimals(gain / spread),
    // Limits the ratio: without any losses, it would be infinite.
    sortinoRatio: twoDecimals(gain / Math.max(losses, spread / 2)),
    standardDeviation: twoDecimals(spread),
  };
}

/** One to five stars, by a fund's return compared with similar funds. Recommended funds have at least three. */
export function starsOf(fund: Fund) {
  const similarFunds = funds.filter(({ category }) => assetOf(category.name) === assetOf(fund.category.name));
  const weakerCount = similarFunds.filter(one => growthOver(one, 3) < growthOver(fund, 3)).length;
  const minStars = fund.recommendation === 1 ? 3 : 1;
  return minStars + Math.min(Math.floor(((6 - minStars) * weakerCount) / similarFunds.length), 5 - minStars);
}
