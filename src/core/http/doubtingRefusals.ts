import { errors } from '../errors';
import { failureOf } from './failure';

/**
 * Makes a call that must not be made again. A network may send it twice when its connection breaks: then the bank has
 * done what was asked, and refuses the second one. Such a refusal leaves open what became of it, as a lost answer does;
 * `isUndone` finds out whether it is one. Where the change itself can be looked up, `ensureMade` tells for sure.
 */
export async function doubtingRefusals<Reply>(
  call: () => Promise<Reply>,
  isUndone: () => Promise<boolean>,
): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    if (failureOf(error) !== 'refused' || (await isUndone())) throw error;
    throw new Error(errors.SomethingWentWrong);
  }
}
