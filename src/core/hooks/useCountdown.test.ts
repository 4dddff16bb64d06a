import { act, renderHook } from '@testing-library/react-native';
import { useCountdown } from './useCountdown';

test.each([
  ['a second', 1],
  ['an hour', 3600],
])('a clock that is set back by %s doesn’t stop the countdown', async (_, seconds) => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useCountdown(30));
  jest.setSystemTime(Date.now() - seconds * 1000);
  await act(async () => jest.advanceTimersByTime(1000));
  await act(async () => jest.advanceTimersByTime(1000));
  expect(result.current.left).toBe(28);
});
