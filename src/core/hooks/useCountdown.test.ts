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

test('a countdown that is restarted takes the whole time again', async () => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useCountdown(2));
  const pass = () => act(async () => jest.advanceTimersByTime(1000));
  for (const left of [1, 0, -1]) {
    await pass();
    expect(result.current.left).toBe(left);
  }
  await act(async () => result.current.restart());
  await pass();
  expect(result.current.left).toBe(1);
});
