import { type Share, shares } from '../data/shares.ts';
import { today } from './daysInIndia.ts';
import { twoDecimals } from './figures.ts';
import { deviations } from './seededRandom.ts';

const YEAR = 365;
const HISTORY = 2 * YEAR;

const priceHistories = new Map<string, number[]>();

/** The prices of a share, today's last. They follow its growth, with daily variations. */
function priceHistoryOf({ isin, price, growth, volatility }: Share): number[] {
  const cached = priceHistories.get(isin);
  if (cached) return cached;
  const steps = deviations(isin, HISTORY).map(
    deviation => (1 + growth) ** (1 / YEAR) * (1 + deviation * volatility),
  );
  const prices = [price];
  for (const step of steps) prices.push(prices[prices.length - 1] / step);
  priceHistories.set(isin, prices.reverse());
  return prices;
}

/** What a share cost at the end of a day. */
export const priceOf = (share: Share, day = today()) =>
  twoDecimals(priceHistoryOf(share)[Math.max(0, HISTORY - (today() - day))]);

export const shareOf = (isin: string) => shares.find(share => share.isin === isin);
