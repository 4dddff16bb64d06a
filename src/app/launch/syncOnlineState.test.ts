import { onlineManager, QueryObserver } from '@tanstack/react-query';
import type { AppStateStatus } from 'react-native';
import { queryClient } from '#/core/query/queryClient';
import { syncOnlineState } from './syncOnlineState';

let mockIsConnected = true;
let mockListener = (_state: { isConnected: boolean }) => {};
let mockMove = (_state: AppStateStatus) => {};

jest.mock('#/platform/network', () => ({
  isConnected: async () => mockIsConnected,
  onNetworkChange(notify: typeof mockListener) {
    mockListener = notify;
    return { remove() {} };
  },
}));
jest.mock('#/platform/appState', () => ({
  onAppState(listener: typeof mockMove) {
    mockMove = listener;
    return () => {};
  },
}));

const soon = () => new Promise(setImmediate);
const change = (isConnected: boolean) => {
  mockIsConnected = isConnected;
  mockListener({ isConnected });
};

beforeAll(syncOnlineState);

test('a new connection retries failed reads, keeps the data that shows, and repeats no notice of the bank', async () => {
  queryClient.setQueryData(['outdated'], 120);
  const show = (name: string, failure: object) => {
    const read = jest.fn().mockRejectedValue(failure);
    new QueryObserver(queryClient, { queryKey: [name], queryFn: read, retry: false }).subscribe(() => {});
    return read;
  };
  const lacking = show('lacking', new Error('No connection'));
  const stopped = show('stopped', { wasShown: true });
  show('outdated', new Error('No connection'));
  await soon();
  change(false);
  change(true);
  await soon();
  expect(lacking).toHaveBeenCalledTimes(2);
  expect(stopped).toHaveBeenCalledTimes(1);
  expect(queryClient.getQueryData(['outdated'])).toBe(120);
});

const steps = {
  leave: () => mockMove('background'),
  return: () => mockMove('active'),
  lose: () => change(false),
  find: () => change(true),
};

test.each<[string, (keyof typeof steps)[], boolean[]]>([
  ['cut off in the background', ['leave', 'lose', 'find', 'return'], []],
  ['cut off until after the return', ['leave', 'lose', 'return', 'find'], [false, true]],
  ['back without a connection', ['leave', 'lose', 'return'], [false]],
  ['back with a connection again', ['lose', 'leave', 'find', 'return'], [false, true]],
])('%s', async (_, path, news) => {
  const notify = jest.fn();
  const stop = onlineManager.subscribe(notify);
  for (const step of path) {
    steps[step]();
    await soon();
  }
  expect(notify.mock.calls.flat()).toEqual(news);
  stop();
  change(true);
});
