import { act, renderHook } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { useAmountVisibility, useIsAmountVisible } from './useAmountVisibility';

const untilChoiceIsRead = () => act(() => cacheService.get(localAuthKeys.isDashboardAmountVisible));

test('after the start, all amounts appear together. After a press, the eye comes first', async () => {
  const renders: object[] = [];
  const { result } = await renderHook(() => {
    const eye = useAmountVisibility();
    renders.push({ eye: eye.isAmountVisible, cards: useIsAmountVisible() });
    return eye;
  });
  await untilChoiceIsRead();
  expect(renders.at(-1)).toEqual({ eye: true, cards: true });
  expect(renders).not.toContainEqual({ eye: true, cards: false });
  await act(async () => result.current.toggleIsAmountVisible());
  expect(renders).toContainEqual({ eye: false, cards: true });
});

test('amounts that the customer has hidden stay hidden when the app restarts', async () => {
  await cacheService.set(localAuthKeys.isDashboardAmountVisible, false);
  const { result } = await renderHook(useAmountVisibility);
  await untilChoiceIsRead();
  expect(result.current.isAmountVisible).toBe(false);
  await act(async () => result.current.toggleIsAmountVisible());
  expect(result.current.isAmountVisible).toBe(true);
});
