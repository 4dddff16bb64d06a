import { goalAchievementPercentage } from '#/core/constants';

/** What somebody who plans a goal may invest, in rupees. */
export const INVESTMENT_LIMITS = {
  sip: { min: 5000, max: 1_000_000_000 },
  lumpsum: { min: 10_000, max: 1_000_000_000 },
} as const;

/** Half a month counts as one. */
export const calculateTotalMonths = (years: number, months: number, days: number) =>
  years * 12 + months + Math.round(days / 30);

/** The first month of the year of a tenure in which it ends: portfolios are made for such bands. */
export const getTenureId = (months: number) => Math.floor((months - 1) / 12) * 12 + 1;

/** What some investments come to at the goal's end. */
export interface GrowthFigures {
  fvSIP1k?: number;
  fvLumpsum10k?: number;
}

export interface Amounts {
  sip: number;
  lumpsum: number;
}

/** What the amounts come to at the goal's end, each to a hundred rupees. */
export function projectedValue({ fvSIP1k = 0, fvLumpsum10k = 0 }: GrowthFigures, { sip, lumpsum }: Amounts) {
  const ofLumpsum = Math.round((fvLumpsum10k * lumpsum) / 1_000_000) * 100;
  const ofSip = Math.round((fvSIP1k * sip) / 100_000) * 100;
  return ofLumpsum + ofSip;
}

/** Whether a projected value meets the target, and what it lacks. */
export function achievementOf(projected: number, target: number) {
  const percent = Math.round((projected / target) * 100) || 0;
  return { percent, shortfall: target - projected, isReached: percent >= goalAchievementPercentage };
}
