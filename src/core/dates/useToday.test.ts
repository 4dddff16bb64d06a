import { act, renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { useToday } from './useToday';

let mockListener = (_state: AppStateStatus) => {};
jest.mock('#/platform/appState', () => ({
  onAppState: (listener: typeof mockListener) => {
    mockListener = listener;
    return () => {};
  },
}));

test('a page that was open overnight shows the new day, even though timers stop while the phone sleeps', async () => {
  jest.useFakeTimers({ now: Date.parse('2027-03-10T23:00+05:30') });
  const { result } = await renderHook(useToday);
  expect(result.current).toBe('2027-03-10');
  jest.setSystemTime(Date.parse('2027-03-11T08:00+05:30'));
  await act(async () => mockListener('active'));
  expect(result.current).toBe('2027-03-11');
});
