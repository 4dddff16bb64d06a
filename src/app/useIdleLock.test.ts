import { QueryObserver } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { AppStateStatus } from 'react-native';
import { REPORTING_KEYS } from '#/bank/portfolio/queries';
import { cacheService, localAuthKeys } from '#/core/cache';
import { advanceClock } from '#/core/clock';
import { queryClient } from '#/core/query/queryClient';
import { useDataLoadRetryToast } from '#/core/query/useDataLoadRetryToast';
import { resetIdleTimer } from '#/core/session/inactivity';
import { sessionState, setSessionState } from '#/core/session/state';
import { tellCustomer } from '#/core/session/tellCustomer';
import { currentAccountId } from '#/core/user/account';
import { useIdleLock } from './useIdleLock';

let mockListener = (_state: AppStateStatus) => {};
jest.mock('#/platform/appState', () => ({
  onAppState: (listener: typeof mockListener) => {
    mockListener = listener;
  },
}));

const LIMIT = 300_000;
/** Lets the app react to an event, and then its timers without a delay run. */
const soon = async () => {
  await new Promise(setImmediate);
  await new Promise(resolve => setTimeout(resolve, 0));
};
const changeAppState = async (state: AppStateStatus) => {
  mockListener(state);
  await soon();
};

/** The phone's owner can set the first clock. The second is monotonic, but stops while the phone sleeps. */
const clocks = { set: 1_000_000_000, steady: 0 };
const pass = (milliseconds: number, steady = milliseconds) => {
  clocks.set += milliseconds;
  clocks.steady += steady;
};

jest.spyOn(Date, 'now').mockImplementation(() => clocks.set);
jest.spyOn(performance, 'now').mockImplementation(() => clocks.steady);

beforeEach(async () => {
  await renderHook(useIdleLock);
  await cacheService.set(localAuthKeys.mpinSetup, true);
  setSessionState('signedIn');
});

test.each([
  ['the limit', LIMIT, LIMIT, 'signedIn'],
  ['longer', LIMIT + 1, LIMIT + 1, 'locked'],
  ['longer, while the phone slept', LIMIT + 1, 1000, 'locked'],
  ['longer, with the clock set back a little', 1000, LIMIT + 1, 'locked'],
  ['a moment, with the clock set far back', -3_600_000, 1000, 'locked'],
])('away for %s', async (_, milliseconds, steady, state) => {
  await changeAppState('background');
  pass(milliseconds, steady);
  await changeAppState('active');
  expect(sessionState()).toBe(state);
});

test.each([
  ['as soon as the customer is back', LIMIT, 1],
  ['after the MPIN, once the app stays unlocked', LIMIT + 1, 0],
])('a result that arrives in the background is shown %s', async (_, milliseconds, times) => {
  const say = jest.fn();
  await changeAppState('background');
  tellCustomer(undefined, say);
  expect(say).not.toHaveBeenCalled();
  pass(milliseconds);
  await changeAppState('active');
  setSessionState('signedIn');
  setSessionState('locked');
  advanceClock(500);
  expect(say).toHaveBeenCalledTimes(times);
  setSessionState('signedIn');
  advanceClock(500);
  expect(say).toHaveBeenCalledTimes(1);
});

test('shows the result after the MPIN when a customer returns in time, but has been idle for too long', async () => {
  const say = jest.fn();
  pass(1000);
  await changeAppState('background');
  tellCustomer(undefined, say);
  pass(LIMIT);
  await changeAppState('active');
  expect(sessionState()).toBe('locked');
  expect(say).not.toHaveBeenCalled();
});

test('a customer who returns just before the limit has time to read what arrived meanwhile', async () => {
  await changeAppState('background');
  pass(LIMIT - 1000);
  await changeAppState('active');
  advanceClock(2000);
  await soon();
  expect(sessionState()).toBe('signedIn');
});

test.each([
  ['at once', 0],
  // As React Native does it: promises are resolved between two events, but no timer fires.
  ['one after the other', 99],
])(
  'counts one absence when a busy phone reports a return and the next departure %s',
  async (_, microtasks) => {
    const say = jest.fn();
    await changeAppState('background');
    tellCustomer(undefined, say);
    pass(1000);
    mockListener('active');
    for (let step = 0; step < microtasks; step += 1) await null;
    pass(1000);
    await changeAppState('background');
    expect(say).not.toHaveBeenCalled();
    pass(LIMIT + 1);
    await changeAppState('active');
    expect(sessionState()).toBe('locked');
    expect(say).not.toHaveBeenCalled();
  },
);

test('looking at the notifications doesn’t count as an absence, however long ago the last absence was', async () => {
  await changeAppState('background');
  await changeAppState('active');
  pass(LIMIT * 2);
  await changeAppState('inactive');
  await changeAppState('active');
  expect(sessionState()).toBe('signedIn');
});

test.each([
  ['a minute in the bank’s own app', 60_000, 1],
  ['an hour, which ends at the MPIN', 3_600_000, 0],
])('whether the bank balance and failed reads are refreshed after %s', async (_, milliseconds, reads) => {
  const retry = jest.fn();
  const failed = await renderHook(() => useDataLoadRetryToast(true, retry, 9));
  const read = jest.fn(async () => 120);
  const queryKey = [REPORTING_KEYS.bankBalance(currentAccountId())];
  const hide = new QueryObserver(queryClient, { queryKey, queryFn: read }).subscribe(() => {});
  await soon();
  await changeAppState('background');
  pass(milliseconds);
  await changeAppState('active');
  expect(read).toHaveBeenCalledTimes(1 + reads);
  hide();
  await failed.unmount();
  // Later returns don't retry the reads of a closed screen.
  await changeAppState('background');
  await changeAppState('active');
  expect(retry).toHaveBeenCalledTimes(reads);
  queryClient.clear();
});

test('a guest’s page, which stays open, is reloaded after a night in the background', async () => {
  setSessionState('guest');
  await cacheService.remove(localAuthKeys.mpinSetup);
  const read = jest.fn(async () => 'articles');
  const hide = new QueryObserver(queryClient, { queryKey: ['articles'], queryFn: read }).subscribe(() => {});
  await soon();
  await changeAppState('background');
  pass(8 * 3_600_000);
  await changeAppState('active');
  expect(read).toHaveBeenCalledTimes(2);
  hide();
  queryClient.clear();
});

test('retries failed reads right after a sign-in', async () => {
  setSessionState('locked');
  const retry = jest.fn();
  await renderHook(() => useDataLoadRetryToast(true, retry, 9));
  setSessionState('signedIn');
  expect(retry).toHaveBeenCalledTimes(1);
});

test('a sign-in without a touch restarts the idle time, and the app locks when it is over', async () => {
  setSessionState('locked');
  resetIdleTimer();
  advanceClock(LIMIT - 1);
  setSessionState('signedIn');
  advanceClock(LIMIT - 1);
  await soon();
  expect(sessionState()).toBe('signedIn');
  advanceClock(1);
  await soon();
  expect(sessionState()).toBe('locked');
});
