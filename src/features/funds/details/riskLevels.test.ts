import { riskLevelOf } from './riskLevels';

test.each([
  ['Low', 0],
  ['Moderate High', 3],
  ['Moderately High', 3],
  ['Very high', 5],
  ['Unheard of', -1],
])('%s', (name, level) => {
  expect(riskLevelOf(name)).toBe(level);
});
