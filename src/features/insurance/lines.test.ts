import { filterItems, insuranceLinesOf } from './lines';

const lobList = [{ id: 1 }, { id: 2 }];
const plain = { id: 11, lobId: 1 };
const trending = { id: 21, lobId: 2, isTrending: true };

test.each([
  [[plain], [1, 2]],
  [
    [plain, trending],
    ['trending', 1, 2],
  ],
])('the categories %j have the lines %j', (categories, ids) => {
  expect(insuranceLinesOf({ lobList, categories }).map(({ id }) => id)).toEqual(ids);
});

test.each([
  ['trending', [trending]],
  [1, [plain]],
  [3, []],
  [undefined, [plain, trending]],
] as const)('line %s contains %j', (line, found) => {
  expect(filterItems([plain, trending], line)).toEqual(found);
});
