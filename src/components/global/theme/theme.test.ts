/*
 * Checks that the theme keeps its names and that sizes follow the window's width, pixel density
 * and font scale. The tests call themeOn, which loads the theme modules afresh under a mocked
 * window, so the metrics of one case don't reach the next through cached modules.
 */
import type { DisplayMetrics } from 'react-native';

/** Loads the theme as on a phone with the given window. */
function themeOn(
  width: number,
  scale = 1,
  fontScale = 1,
): typeof import('./theme') & typeof import('./scale') {
  let loaded = {};
  jest.isolateModules(() => {
    // Dimensions must come from the isolated registry and be mocked before the theme is required,
    // or the theme would not see this window.
    const { Dimensions } = require('react-native') as typeof import('react-native');
    const window: DisplayMetrics = { width, height: 900, scale, fontScale };
    jest.spyOn(Dimensions, 'get').mockReturnValue(window);
    loaded = { ...require('./theme'), ...require('./scale') };
  });
  return loaded as ReturnType<typeof themeOn>;
}

test('no name of the theme is missing', () => {
  // These are lower bounds, so a new name needs no change here.
  const atLeast = { colors: 354, spacing: 61, borderRadii: 26, textVariants: 70 };
  const { defaultTheme } = themeOn(420);
  for (const [table, size] of Object.entries(atLeast)) {
    const names = Object.keys(defaultTheme[table as keyof typeof atLeast]);
    expect(names.length).toBeGreaterThanOrEqual(size);
  }
});

test.each([
  ['a phone as wide as the designs', [420], 10, 10],
  ['a phone with another pixel density', [420, 2.625], 10, 26 / 2.625],
  ['a narrow window', [360, 3], 16, 14],
  ['a narrow window', [360, 3], 20, 17],
  ['a phone with a larger font size', [1080 / 2.625, 2.625, 1.3], 16, 32 / 2.625],
  ['a phone where the result is a half, which is rounded up', [378, 2], -15, -13],
  ['a phone where the result is a half, which is rounded up', [378, 2], 15, 14],
] as const)('sizes on %s', (_, [width, density, fontScale], size, points) => {
  // For example, 16 in a window 360 wide is 16 * 360 / 420 = 13.71, and 14 is expected.
  expect(themeOn(width, density, fontScale).scale(size)).toBeCloseTo(points, 5);
});

test('a larger system font size neither hides lines nor makes cards narrower', () => {
  const [small, large] = [themeOn(360, 3), themeOn(360, 3, 2)];
  expect(large.lineWidth).toBe(1);
  expect(large.scaleByWidth(240)).toBe(small.scale(240));
});
