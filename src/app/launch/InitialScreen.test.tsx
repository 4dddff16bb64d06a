import { act, screen } from '@testing-library/react-native';
import * as network from '#/platform/network';
import { open } from '#/testing/phone';
import { askCustomer } from './launchState';
import { syncOnlineState } from './syncOnlineState';

test('retries an unreachable bank when the connection is back, not at every change of signal', async () => {
  const listeners: Parameters<typeof network.onNetworkChange>[0][] = [];
  jest.spyOn(network, 'onNetworkChange').mockImplementation(listener => {
    listeners.push(listener);
    return { remove() {} };
  });
  const changeNetwork = (isConnected: boolean) =>
    act(async () => {
      for (const listener of listeners) listener({ isConnected });
    });
  syncOnlineState();
  await open('splash');
  const askAgain = jest.fn();
  await act(async () => void askCustomer('noAnswer').then(askAgain));
  await screen.findByRole('button', { name: 'Try Again' });
  await changeNetwork(true);
  expect(askAgain).not.toHaveBeenCalled();
  await changeNetwork(false);
  await changeNetwork(true);
  expect(askAgain).toHaveBeenCalledTimes(1);
});
