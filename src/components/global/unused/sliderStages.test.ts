import { levelEdges, nearestLevel, stageOf } from './sliderStages';

const stages = [{ levels: 2 }, { levels: 1 }];
const edges = levelEdges(stages, [
  { x: 0, width: 100 },
  { x: 100, width: 36 },
]);

test('chooses the nearest level, and the lower of two equally near ones', () => {
  expect(edges).toEqual([14, 50, 100]);
  expect([-20, 31, 32, 33, 75, 400].map(x => nearestLevel(edges, x))).toEqual([0, 0, 0, 1, 1, 2]);
  expect(nearestLevel([], 50)).toBe(0);
});

test('levels are counted across the stages', () => {
  expect([0, 1, 2, 7].map(level => stageOf(stages, level))).toEqual([0, 0, 1, 0]);
});
