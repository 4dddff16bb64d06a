import { renderHook } from '@testing-library/react-native';
import { NativeModules } from 'react-native';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { navigate } from '#/core/navigation/navigation';
import { setSessionState } from '#/core/session/state';
import { deferMessages, showDeferredMessages } from '#/core/session/tellCustomer';
import * as build from '#/platform/build';
import { keyValueStore } from '#/platform/keyValueStore';
import { checkNotificationStatus, requestNotificationPermission } from './notifications';
import { checkInitialNotification, onNotificationClick } from './taps';
import { usePush } from './usePush';

let mockPermission = { granted: false, canAskAgain: false };
let mockTap: typeof onNotificationClick;
jest.mock('#/platform/push', () => ({
  askPushPermission: async () => mockPermission,
  subscribeTopic: async () => {},
  listenToPushTaps: (listener: typeof mockTap) => {
    mockTap = listener;
    return () => {};
  },
}));
let mockFront = 'landing';
jest.mock('#/core/navigation/navigation', () => ({
  ...jest.requireActual('#/core/navigation/navigation'),
  navigate: jest.fn(),
  getRootState: () => ({ routes: [{ name: mockFront }] }),
}));

const opened = navigate as jest.Mock;
const DAY = 86_400_000;

beforeEach(async () => {
  jest.replaceProperty(build, 'isAndroid', true);
  jest.replaceProperty(build, 'DEVICE_PLATFORM_VERSION', '33');
  mockPermission = { granted: false, canAskAgain: false };
  mockFront = 'landing';
  await cacheService.clear();
});

test('reminds only customers who refused notifications for good, once a day', async () => {
  mockPermission = { granted: false, canAskAgain: true };
  expect(await requestNotificationPermission()).toBe(false);
  expect(await checkNotificationStatus()).toBe(false);

  mockPermission = { granted: false, canAskAgain: false };
  expect(await requestNotificationPermission()).toBe(false);
  expect([await checkNotificationStatus(), await checkNotificationStatus()]).toEqual([true, false]);
  advanceClock(DAY);
  expect(await checkNotificationStatus()).toBe(true);

  mockPermission = { granted: true, canAskAgain: true };
  expect(await requestNotificationPermission()).toBe(true);
  advanceClock(DAY);
  expect(await checkNotificationStatus()).toBe(false);
});

test('a customer of Android 12, which asks nobody, has refused nothing', async () => {
  jest.replaceProperty(build, 'DEVICE_PLATFORM_VERSION', '32');
  expect(await requestNotificationPermission()).toBe(true);
});

const dashboard = { data: { screen: 'dashboard' } };

test.each([false, true])(
  'opens only the last notification tapped during the sign-in, and only once; storage full: %s',
  async isFull => {
    await cacheService.set(localAuthKeys.mpinSetup, true);
    const write = jest.spyOn(keyValueStore, 'set');
    if (isFull)
      write.mockImplementation(() => {
        throw new Error('full');
      });
    mockFront = 'signInMpin';
    await onNotificationClick({ data: { screen: 'diverudiraz' } }, 'start');
    await onNotificationClick(dashboard, 'front');
    expect(opened).not.toHaveBeenCalled();
    await Promise.all([checkInitialNotification(), checkInitialNotification()]);
    write.mockRestore();
    expect(opened.mock.calls).toEqual([['landing', { screen: 'dashboard' }]]);
  },
);

test.each([
  ['leads nowhere', { data: { screen: 'constructor' } }, true, []],
  ['leads to sign-up without an MPIN', dashboard, false, [['auth', { screen: 'signUp' }]]],
])('a tap %s', async (_, message, hasMpin, calls) => {
  await cacheService.set(localAuthKeys.mpinSetup, hasMpin);
  await onNotificationClick(message, 'front');
  expect(opened.mock.calls).toEqual(calls);
});

test('a tap that waited doesn’t lead a customer back to the sign-up that they have just left', async () => {
  mockFront = 'auth';
  await onNotificationClick(dashboard, 'front');
  mockFront = 'landing';
  await checkInitialNotification({ hasLeftSignUp: true });
  expect(opened).not.toHaveBeenCalled();
});

test('a tap that brings the customer back waits for the MPIN if the app then locks', async () => {
  await cacheService.set(localAuthKeys.mpinSetup, true);
  await renderHook(() => usePush(() => {}));
  deferMessages();
  mockTap(dashboard, 'front');
  await new Promise(setImmediate);
  setSessionState('locked');
  showDeferredMessages();
  await new Promise(setImmediate);
  expect(opened).not.toHaveBeenCalled();
  setSessionState('signedIn');
  await checkInitialNotification();
  expect(opened).toHaveBeenCalledTimes(1);
});

test('on Android, a tap in the background is only reported to the campaign module, if the build has one', async () => {
  const message = { messageId: 'm1', data: { screen: 'dashboard', deliveryId: 'd1' } };
  await onNotificationClick(message, 'background');
  const trackNotificationClick = jest.fn();
  NativeModules.CampaignModule = { trackNotificationClick };
  await onNotificationClick(message, 'background');
  await onNotificationClick({ messageId: 'm2' }, 'background');
  expect(trackNotificationClick.mock.calls).toEqual([
    ['m1', 'd1'],
    ['m2', ''],
  ]);
  expect(opened).not.toHaveBeenCalled();
});
