import dayjs from 'dayjs';
import { assetOf, type Fund, funds } from '../data/funds.ts';
import { twoDecimals } from './figures.ts';

type Priced = Pick<Fund, 'id' | 'price' | 'growth' | 'category'>;

/** How far prices move in a day, in per cent, by the words in a category: with all their like, and each fund by itself. */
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

/** Something between -1 and 1, always the same for the same numbers. */
function chance(seed: number, day: number) {
  let bits = Math.imul(seed * 7919 + day, 0x9e3779b1);
  bits = Math.imul(bits ^ (bits >>> 15), 0x85ebca6b);
  return (bits ^ (bits >>> 13)) / 2 ** 31;
}

/** A usual day's move is about 1, and large ones are rare. */
const moveOf = (seed: number, day: number) =>
  chance(seed, day) + chance(seed + 1, day) + chance(seed + 2, day);

/** What moves all shares, and what moves all bonds. */
const SHARE_MARKET = 0;
const BOND_MARKET = 9;

/** Prices come back to their trend: nothing is left of a move after a year. */
const REST = 0.99;

/** By how much a fund stood off its trend so many days ago; today it is on it. */
const offTrend = new Map<number, number[]>();

function strayed({ id, category }: Priced, days: number): number {
  const [, together, alone] = MOVES.find(([kind]) => category.name.includes(kind))!;
  const market = category.name.startsWith('Debt') ? BOND_MARKET : SHARE_MARKET;
  const series = offTrend.get(id) ?? [0];
  offTrend.set(id, series);
  for (let day = series.length; day <= days; day += 1) {
    const move = together * moveOf(market, day) + alone * moveOf(id * 3, day);
    series.push(REST * series[day - 1] + move / 100);
  }
  return series[Math.max(days, 0)];
}

/** What a unit cost on a day: today's price less the fund's growth since, with ups and downs on the way. */
export function priceOn(fund: Priced, day: string) {
  const days = dayjs().diff(day.slice(0, 10), 'day');
  const trend = (1 + fund.growth / 100) ** (-days / 365);
  return Math.round(fund.price * trend * Math.exp(strayed(fund, days)) * 10_000) / 10_000;
}

const index = (id: number, name: string, category: string, price: number, growth: number) => ({
  name,
  fund: { id, price, growth, category: { id: 0, name: category } },
});

const SHARES = index(1, 'Bharat 100 TRI', 'Equity: Index', 22_000, 11);

/** What funds are measured against; gold against nothing. */
const BENCHMARKS = {
  Equity: SHARES,
  Hybrid: index(2, 'Bharat Hybrid 65+35 Index', 'Hybrid: Index', 9600, 9.4),
  Debt: index(3, 'Bharat Composite Bond Index', 'Debt: Composite', 4800, 6.9),
  Others: undefined,
};
export const benchmarkOf = ({ category }: Fund) => BENCHMARKS[assetOf(category.name)];

const ago = (months: number) => dayjs().subtract(months, 'month').format('YYYY-MM-DD');

/** Every list asks for them, and a day changes next to nothing. */
const growths = new Map<string, number>();

/** In per cent a year. */
export function growthOver(fund: Priced, years: number): number {
  const key = `${fund.id} ${years}`;
  const known = growths.get(key);
  if (known !== undefined) return known;
  const growth = twoDecimals(((fund.price / priceOn(fund, ago(12 * years))) ** (1 / years) - 1) * 100);
  growths.set(key, growth);
  return growth;
}

const MONTHS = 36;
const monthlyReturns = (fund: Priced) =>
  Array.from(
    { length: MONTHS },
    (_, month) => (priceOn(fund, ago(month)) / priceOn(fund, ago(month + 1)) - 1) * 100,
  );
const mean = (values: number[]) => values.reduce((all, value) => all + value, 0) / values.length;

/** What money earns without any risk, in per cent a year. */
const SAFE = 6;

/** What a fund dared over three years, and what that brought. */
export function ratiosOf(fund: Fund) {
  const returns = monthlyReturns(fund);
  const market = monthlyReturns((benchmarkOf(fund) ?? SHARES).fund);
  const [own, others] = [mean(returns), mean(market)];
  const spread = Math.sqrt(12 * mean(returns.map(one => (one - own) ** 2)));
  const losses = Math.sqrt(12 * mean(returns.map(one => Math.min(one - SAFE / 12, 0) ** 2)));
  const beta =
    mean(returns.map((one, month) => (one - own) * (market[month] - others))) /
    mean(market.map(one => (one - others) ** 2));
  const gain = growthOver(fund, 3) - SAFE;
  const alpha = gain - beta * (growthOver((benchmarkOf(fund) ?? SHARES).fund, 3) - SAFE);
  return {
    alpha: twoDecimals(alpha),
    beta: twoDecimals(beta),
    sharpeRatio: twoDecimals(gain / spread),
    // Who never loses would have no end of it.
    sortinoRatio: twoDecimals(gain / Math.max(losses, spread / 2)),
    standardDeviation: twoDecimals(spread),
  };
}

/** One to five, by what a fund earned beside its like. The analysts recommend none below three. */
export function starsOf(fund: Fund) {
  const alike = funds.filter(({ category }) => assetOf(category.name) === assetOf(fund.category.name));
  const weaker = alike.filter(one => growthOver(one, 3) < growthOver(fund, 3)).length;
  const fewest = fund.recommendation === 1 ? 3 : 1;
  return fewest + Math.min(Math.floor(((6 - fewest) * weaker) / alike.length), 5 - fewest);
}
