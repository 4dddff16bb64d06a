import { renderHook } from '@testing-library/react-native';
import { restartApp } from '#/platform/restart';
import { useRestartOnRecreate } from './useRestartOnRecreate';

jest.mock('#/platform/restart', () => ({ restartApp: jest.fn() }));
let mockListener = (_state: string) => {};
jest.mock('#/platform/appState', () => ({
  onAppState: (listener: typeof mockListener) => {
    mockListener = listener;
  },
}));

test('restarts the app when Android recreates its window, at the latest when it comes to the front', async () => {
  const first = await renderHook(useRestartOnRecreate);
  await first.rerender({});
  expect(first.result.current).toBe(true);
  await first.unmount();
  expect(restartApp).not.toHaveBeenCalled();

  const second = await renderHook(useRestartOnRecreate);
  expect(second.result.current).toBe(false);
  expect(restartApp).toHaveBeenCalledTimes(1);
  mockListener('active');
  expect(restartApp).toHaveBeenCalledTimes(2);
});
