import { fault, signIn } from '#/testing/phone';
import { seededCustomer } from '../../../../sandbox/bank';
import { changeMpin, verifyChangeMpin } from './api';

test.each([
  ['made, and its answer lost', 500, true],
  ['made, and refused when the network asked twice', 412, true],
  ['not made', 500, false],
])('a change of the MPIN that was %s', async (_, status, isDone) => {
  await signIn('FULL');
  const { id } = seededCustomer('FULL');
  const proof = await changeMpin(id, '1357');
  fault('resetMpinforChangingMpin', status, { isDone, body: { error: { message: 'Please start anew.' } } });
  const change = verifyChangeMpin(id, '2468', proof);
  if (isDone) await change;
  else await expect(change).rejects.toThrow();
});
