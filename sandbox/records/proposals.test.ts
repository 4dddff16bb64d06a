/*
 * Checks the amounts that neededFor proposes, first against fixed figures and then against the
 * app's own projection.
 */
import { achievementOf, projectedValue } from '#/features/goals/goalMath';
import { neededFor } from './proposals.ts';

test('a balanced profile earns 9% a year, on each instalment from its first day', () => {
  // After a year, 109,000 / 1.09 = 100,000. A monthly 1000 grows to 12,577, so 109,000 / 12.577
  // rounds up to 8667.
  expect(neededFor(3, 12, 109_000)).toEqual({
    monthlySIPNeeded: 8667,
    lumpsumNeeded: 100_000,
    fvSIP1k: 12_577,
    fvLumpsum10k: 10_900,
  });
});

test.each([
  [1, 12, 10_000],
  [3, 60, 1_000_000],
  [5, 360, 1_000_000_000],
])(
  'the amounts proposed to profile %d for %d months reach ₹%d by the app’s own calculation',
  (profile, months, target) => {
    const needed = neededFor(profile, months, target);
    // Either way must suffice alone, so the other amount is 0.
    const ways = [
      { sip: needed.monthlySIPNeeded, lumpsum: 0 },
      { sip: 0, lumpsum: needed.lumpsumNeeded },
    ];
    for (const amounts of ways) {
      expect(achievementOf(projectedValue(needed, amounts) ?? 0, target).percent).toBe(100);
    }
  },
);
