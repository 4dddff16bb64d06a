import { fireEvent, render, screen } from '@testing-library/react-native';
import { cacheService } from '#/core/cache';
import { SelectProfileModal } from './SelectProfileModal';

test.each([
  [['Continue'], 'single_smart'],
  [['Happily Married', 'Couple with Kids', 'Continue'], 'couple_with_kids'],
  [['Couple with Kids', 'Skip'], null],
])('pressing %j stores %s', async (presses, stored) => {
  await cacheService.clear();
  const onClose = jest.fn();
  await render(<SelectProfileModal isVisible onClose={onClose} />);
  for (const label of presses) await fireEvent.press(await screen.findByText(label));
  expect(await cacheService.get('selected_profile')).toBe(stored);
  expect(onClose).toHaveBeenCalledTimes(1);
});
