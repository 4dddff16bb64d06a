import { pause } from '../clock';
import { errors, Refusal } from '../errors';
import { isUnauthorised } from './failure';

/** How long a renewal of the session takes that runs behind the call which needed it. */
const RENEWAL = 3000;

/**
 * Makes a call, and once more when the session had to be renewed first: the bank has done nothing for the first one.
 * Whoever has gone on by then gets no other try.
 */
export async function onceRenewed<Reply>(
  call: () => Promise<Reply>,
  isWanted = () => true,
  tries = 2,
): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    if (!isUnauthorised(error)) throw error;
  }
  if (tries > 1) await pause(RENEWAL);
  if (tries === 1 || !isWanted()) throw new Refusal(errors.RetryLaterError);
  return onceRenewed(call, isWanted, tries - 1);
}
