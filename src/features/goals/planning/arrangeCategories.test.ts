import { arrangeCategories } from './arrangeCategories';

const [car, home, own, womens] = [2, 3, 10, 11].map(goalType => ({
  id: goalType,
  goalType,
  sequence: goalType,
  isDefault: true,
}));
const sedan = { ...car, id: 21, isDefault: false };

test.each([
  ['the two special kinds', [womens, car, sedan, home, own], [10, 11], [2, 3]],
  ['the custom goal and the first of the others', [own, car, sedan, home], [10, 2], [3]],
  ['only the first one', [car, home], [2], [3]],
  ['nothing', [], [], []],
])('%s', (_, categories, recommended, more) => {
  const ids = (list: typeof categories) => list.map(({ id }) => id);
  const arranged = arrangeCategories(categories);
  expect([ids(arranged.recommended as never), ids(arranged.more as never)]).toEqual([recommended, more]);
});
