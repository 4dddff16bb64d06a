import { goalAchievementPercentage } from '#/core/constants';

/**
 * The limits for investments in a goal, in rupees. The texts `min_5k_max_100cr` and `min_10k_max_100cr` repeat them.
 */
export const INVESTMENT_LIMITS = {
  sip: { min: 5000, max: 1_000_000_000 },
  lumpsum: { min: 10_000, max: 1_000_000_000 },
} as const;

/** From 15 days on, the remaining days count as another month. */
export const calculateTotalMonths = (years: number, months: number, days: number) =>
  years * 12 + months + Math.round(days / 30);

/** Portfolios are made for whole years. This returns the first month of the year in which a tenure ends. */
export const getTenureId = (months: number) => Math.floor((months - 1) / 12) * 12 + 1;

/** The value of sample investments at the goal's end. */
export interface GrowthFigures {
  fvSIP1k?: number;
  fvLumpsum10k?: number;
}

export interface Amounts {
  sip: number;
  lumpsum: number;
}

/**
 * The value of the given investments at the goal's end, rounded to a hundred rupees each. Undefined if the bank leaves
 * out how one of them grows.
 */
export function projectedValue({ fvSIP1k = 0, fvLumpsum10k = 0 }: GrowthFigures, { sip, lumpsum }: Amounts) {
  if ((sip && !fvSIP1k) || (lumpsum && !fvLumpsum10k)) return undefined;
  const ofLumpsum = Math.round((fvLumpsum10k * lumpsum) / 1_000_000) * 100;
  const ofSip = Math.round((fvSIP1k * sip) / 100_000) * 100;
  return ofLumpsum + ofSip;
}

/** Whether a projected value reaches the target, and how much is missing. */
export function achievementOf(projected: number, target: number) {
  const percent = Math.round((projected / target) * 100) || 0;
  return { percent, shortfall: target - projected, isReached: percent >= goalAchievementPercentage };
}
