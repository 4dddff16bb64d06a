import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { sessionState, setSessionState } from '#/core/session/state';
import { useIdleLock } from './useIdleLock';

let mockListener = (_state: AppStateStatus) => {};
jest.mock('#/platform/appState', () => ({
  onAppState: (listener: typeof mockListener) => {
    mockListener = listener;
  },
}));

// In a file of its own, where the app hasn’t been in the background before.
test('the next run isn’t locked when the phone ended the last one in the background', async () => {
  await cacheService.set(localAuthKeys.backgroundTimestamp, String(Date.now() - 600_000));
  await cacheService.set(localAuthKeys.mpinSetup, true);
  await renderHook(useIdleLock);
  setSessionState('signedIn');
  // As after a face scan.
  mockListener('inactive');
  mockListener('active');
  await new Promise(setImmediate);
  expect(sessionState()).toBe('signedIn');
});
