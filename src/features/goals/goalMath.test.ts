import { achievementOf, calculateTotalMonths, getTenureId, projectedValue } from './goalMath';

test.each([
  [2, 3, 14, 27],
  [2, 3, 15, 28],
  [30, 0, 0, 360],
  [1.5, 0, 0, 18],
])('%d years, %d months and %d days are %d months', (years, months, days, total) => {
  expect(calculateTotalMonths(years, months, days)).toBe(total);
});

test.each([
  [1, 1],
  [12, 1],
  [13, 13],
  [24, 13],
  [40, 37],
  [60, 49],
  [61, 61],
])('%d months belong to the band from %d', (months, band) => {
  expect(getTenureId(months)).toBe(band);
});

test.each([
  [{ fvSIP1k: 82_000 }, { sip: 10_000, lumpsum: 0 }, 820_000],
  [{ fvSIP1k: 82_050 }, { sip: 1000, lumpsum: 0 }, 82_100],
  [{ fvSIP1k: 80_000, fvLumpsum10k: 16_000 }, { sip: 5000, lumpsum: 100_000 }, 560_000],
  [{}, { sip: 0, lumpsum: 0 }, 0],
  [{ fvSIP1k: 80_000 }, { sip: 5000, lumpsum: 5000 }, undefined],
])('investments grow by %j', (growth, amounts, value) => {
  expect(projectedValue(growth, amounts)).toBe(value);
});

test.each([
  [820_000, 1_000_000, { percent: 82, shortfall: 180_000, isReached: false }],
  [996_000, 1_000_000, { percent: 100, shortfall: 4000, isReached: true }],
  [0, 0, { percent: 0, shortfall: 0, isReached: false }],
])('%d of %d', (projected, target, achievement) => {
  expect(achievementOf(projected, target)).toEqual(achievement);
});
