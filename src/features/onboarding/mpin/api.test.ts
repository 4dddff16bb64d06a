import { cacheService, localAuthKeys } from '#/core/cache';
import { fault, signIn } from '#/testing/phone';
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

test('resetting a forgotten MPIN succeeds even if the bank’s answer is lost', async () => {
  await signIn('FULL');
  await cacheService.set(localAuthKeys.deviceUniqueId, 'phone-FULL');
  fault('resetMpin', 500, { isDone: true });
  await setupMpin(seededCustomer('FULL').id, '2468', true);
});
