import { errors } from '../errors';
import { classifyError } from './failure';

/**
 * Makes a call that isn't idempotent, such as an order, and verifies a refusal. When a connection breaks, the network
 * may send the request a second time: the bank has carried out the first one, and refuses the duplicate. So after a
 * refusal, `isUndone` checks that nothing was done. If that isn't certain, or the check fails, the failure counts as a
 * lost answer. Where the change itself can be looked up, use `ensureMade`.
 */
export async function verifyRefusal<Reply>(
  call: () => Promise<Reply>,
  isUndone: () => Promise<boolean>,
): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    if (classifyError(error) !== 'refused' || (await isUndone().catch(() => false))) throw error;
    throw new Error(errors.SomethingWentWrong);
  }
}
