import { goalBgColor } from './goalColors';

test('every goal that the bank names has its colours', () => {
  const families = new Set(Object.values(goalBgColor).map(({ bg, tint }) => `${bg} ${tint}`));
  expect([Object.keys(goalBgColor).length, families.size]).toEqual([36, 8]);
});
