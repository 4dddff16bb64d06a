/*
 * Tests the arithmetic that turns Lottie data into SVG: first the values between keyframes, then
 * every registered animation at its first, middle and last frame.
 */
import AnimationRegistry from '#/components/global/pictures/AnimationRegistry';
import { type Layer, pathOf, transformAt, valueAt } from './lottie';

test('interpolates between keyframes, holds a value where told to, and stays constant beyond both ends', () => {
  // Both control points lie on the diagonal, so the easing is linear: halfway, at frame 15, the
  // value is 50.
  const even = { o: { x: 0.33, y: 0.33 }, i: { x: 0.67, y: 0.67 } };
  const moving = {
    a: 1,
    k: [
      { t: 10, s: [0], ...even },
      { t: 20, s: [100], h: 1 },
      { t: 30, s: [50] },
    ],
  };
  expect([0, 10, 15, 20, 29, 30, 99].map(frame => Math.round(valueAt(moving, frame)[0]))).toEqual([
    0, 0, 50, 100, 100, 50, 50,
  ]);
});

// An unknown field, or a mistake in a drawing, would show as NaN.
test.each(Object.entries(AnimationRegistry.lottieFiles))(
  '%s can be drawn from start to end',
  (_name, document) => {
    // `op` itself is excluded: the last frame drawn is `op - 1`.
    for (const frame of [document.ip, (document.ip + document.op) / 2, document.op - 1])
      for (const { ks, shapes } of document.layers as Layer[]) {
        const outlines = shapes.flatMap(({ it }) =>
          it.filter(({ ty }) => /^(el|rc|sh)$/.test(ty)).map(pathOf),
        );
        // Without outlines the check for NaN would have nothing to look at and pass.
        expect(outlines.length).toBeGreaterThan(0);
        expect(transformAt(ks, frame) + outlines.join('')).not.toMatch(/NaN|undefined/);
      }
  },
);
