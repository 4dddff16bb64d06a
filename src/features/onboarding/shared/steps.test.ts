import { stepsAt } from './steps';

test.each([
  [10, '1 is on'],
  [30, '1 is on'],
  [31, '1 is done, 2 is on'],
  [60, '1 is done, 2 is on'],
  [61, '1 is done, 2 is done, 3 is on'],
])('the steps at %d per cent', (percent, shown) => {
  const steps = stepsAt(percent).flatMap(({ count, isActive, isCompleted }) => {
    if (isCompleted) return `${count} is done`;
    return isActive ? `${count} is on` : [];
  });
  expect(steps.join(', ')).toBe(shown);
});
