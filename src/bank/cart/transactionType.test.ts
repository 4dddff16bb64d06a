import { transactionType } from './transactionType';

test.each([
  [1, [1, 2, 21]],
  [2, [3, 4, 10, 11]],
  [0, [5, 9, 75, 76, 80, undefined]],
])('recognises the types of orders for side %d', (side, ids) => {
  expect(new Set(ids.map(transactionType))).toEqual(new Set([side]));
});
