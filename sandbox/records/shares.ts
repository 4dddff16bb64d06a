import { type Share, shares } from '../data/shares.ts';
import { today } from './daysInIndia.ts';
import { twoDecimals } from './figures.ts';
import { deviations } from './seededRandom.ts';

const YEAR = 365;
const HISTORY = 2 * YEAR;

const series = new Map<string, number[]>();

/** The prices of a share, today's last. They follow its growth, with daily variations. */
function priceHistoryOf({ isin, price, growth, swing }: Share): number[] {
  const known = series.get(isin);
  if (known) return known;
  const steps = deviations(isin, HISTORY).map(
    throwOff => (1 + growth) ** (1 / YEAR) * (1 + throwOff * swing),
  );
  const course = [price];
  for (const step of steps) course.push(course[course.length - 1] / step);
  series.set(isin, course.reverse());
  return course;
}

/** What a share cost at the end of a day. */
export const priceOf = (share: Share, day = today()) =>
  twoDecimals(priceHistoryOf(share)[Math.max(0, HISTORY - (today() - day))]);

export const shareOf = (isin: string) => shares.find(share => share.isin === isin);
