import { cacheService, localAuthKeys } from '#/core/cache';
import * as network from '#/platform/network';
import { afterRetries, callsTo, fault, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../../sandbox/bank';
import { changeMpin, setupMpin, verifyChangeMpin } from './api';

test.each([
  ['made, but whose answer was lost', '2468', 500, true],
  ['not made', '2468', 500, false],
  ['refused, because it is the current one', '1357', 412, false],
])('a change of the MPIN that was %s', async (_, mpin, status, isDone) => {
  await signIn('FULL');
  const { id } = seededCustomer('FULL');
  const proof = await changeMpin(id, '1357');
  fault('resetMpinforChangingMpin', status, { isDone, body: { error: { message: 'Please start anew.' } } });
  const change = verifyChangeMpin(id, mpin, proof);
  if (isDone) await change;
  else await expect(change).rejects.toHaveProperty('message');
});

test('a new MPIN is only tried once the connection that has lost the bank’s answer is back', async () => {
  await signIn('FULL');
  const { id } = seededCustomer('FULL');
  const proof = await changeMpin(id, '1357');
  fault('resetMpinforChangingMpin', 0, { isDone: true });
  const isConnected = jest.spyOn(network, 'isConnected').mockResolvedValueOnce(true).mockResolvedValue(false);
  const change = verifyChangeMpin(id, '2468', proof);
  await afterRetries(() => expect(isConnected.mock.calls.length).toBeGreaterThan(3));
  isConnected.mockRestore();
  await afterRetries(() => expect(callsTo('verifyMpinforChangingMpin')).toHaveLength(2));
  await change;
});

test('resetting a forgotten MPIN succeeds even if the bank’s answer is lost', async () => {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  fault('resetMpin', 500, { isDone: true });
  await setupMpin(seededCustomer('FULL').id, '2468', true);
});
