import { CallError, RefusedError } from '../errors';
import { classifyError } from './failure';
import { verifyRefusal } from './verifyRefusal';

test('a refusal that can’t be verified, because the phone is offline by then, counts as a lost answer', async () => {
  const refuse = () => Promise.reject(new RefusedError('Not now.'));
  const isUndone = () => Promise.reject(new CallError('unsent'));
  expect(await verifyRefusal(refuse, isUndone).catch(classifyError)).toBe('unknown');
});
