import { areAllocated } from './shares';

test.each([
  [[60, 40], true],
  [[60, 30], false],
  [[60, 50], false],
  [[100, 0], false],
  [[33.4, 33.3, 33.3], true],
])('shares of %j are allocated: %s', (shares, isAllocated) => {
  expect(areAllocated(shares)).toBe(isAllocated);
});
