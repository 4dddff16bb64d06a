import { act, renderHook } from '@testing-library/react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { useAmountVisibility } from './useAmountVisibility';

test('amounts that the customer has hidden stay hidden when the app restarts', async () => {
  await cacheService.set(localAuthKeys.isDashboardAmountVisible, false);
  const { result } = await renderHook(useAmountVisibility);
  await act(() => cacheService.get(localAuthKeys.isDashboardAmountVisible));
  expect(result.current.isAmountVisible).toBe(false);
});
