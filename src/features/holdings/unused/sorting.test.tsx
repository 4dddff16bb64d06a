import { screen, userEvent } from '@testing-library/react-native';
import { show } from '#/testing/phone';
import { sortHoldings } from './holdingSort';
import { SortingModal } from './SortingModal';

const holdings = [
  { id: 1, totalCurrentValue: 500, absoluteProfitLoss: -20, percentageProfitLoss: -4 },
  { id: 2, totalCurrentValue: 900, absoluteProfitLoss: 90, percentageProfitLoss: 11 },
  { id: 3, totalCurrentValue: 200, absoluteProfitLoss: 60, percentageProfitLoss: 43 },
];

test.each([
  [0, false, [2, 1, 3]],
  [1, true, [1, 3, 2]],
  [2, false, [3, 2, 1]],
])('sort %i, ascending: %s', (sort, isAscending, ids) => {
  expect(sortHoldings(holdings, sort, isAscending).map(({ id }) => id)).toEqual(ids);
});

test('the sheet applies the sort order that was chosen last', async () => {
  const onSorting = jest.fn();
  await show(<SortingModal isVisible onClose={() => {}} onSorting={onSorting} />);
  await userEvent.press(screen.getByRole('radio', { name: 'Gain: Low to High' }));
  expect(screen.getByRole('radio', { name: 'Gain: Low to High' })).toBeChecked();
  await userEvent.press(screen.getByRole('button', { name: 'Apply' }));
  expect(onSorting).toHaveBeenCalledWith(1, true);
});
