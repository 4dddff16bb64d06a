import { distance, pictureWidth } from './carousel';

test.each([
  ['the second card', 1, [1.2, 2, 1.2, 0.9, 0.9, 0.9, 0.9]],
  ['the first card, next to the last', 0, [2, 1.2, 0.9, 0.9, 0.9, 0.9, 1.2]],
  ['the last card, after many backward rounds', -1 - 7 * 5, [1.2, 0.9, 0.9, 0.9, 0.9, 1.2, 2]],
])('%s stands out', (_, active, widths) => {
  expect(widths.map((_width, card) => pictureWidth(card, active, 7))).toEqual(widths);
});

test('slides take the shorter way round', () => {
  expect([0, 1, 5, 6].map(slide => distance(slide, 0.5, 7))).toEqual([-0.5, 0.5, -2.5, -1.5]);
});
