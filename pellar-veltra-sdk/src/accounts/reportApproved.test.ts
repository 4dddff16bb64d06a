import { DeviceEventEmitter } from 'react-native';
import { callsTo } from '#/testing/phone';
import { openSession } from '../../../sandbox/bank';
import { registerTokenRefresh } from '../session/tokenRefresh';
import { reportApproved } from './reportApproved';

test('a report that outlives its customer’s visit reaches the bank, but not the log of the next customer', async () => {
  const [first, next] = [101, 102].map(id => openSession(id).appAccessToken);
  registerTokenRefresh(
    async () => undefined,
    token => token === next,
  );
  const records = jest.fn();
  const listener = DeviceEventEmitter.addListener('pellarSdkEvents', records);
  expect(await reportApproved(first, [])).toBe(true);
  expect(callsTo('onboard')).toHaveLength(1);
  expect(records).not.toHaveBeenCalled();
  await reportApproved(next, []);
  expect(records).toHaveBeenCalled();
  listener.remove();
});
