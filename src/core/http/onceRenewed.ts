import { after } from '../clock';
import { errors, Refusal } from '../errors';
import { presence } from '../presence';
import { useStore } from '../store';
import { NoAnswer } from './bodyOf';
import { isUnauthorised } from './failure';

/** The longest that a call waits for the new session. */
const RENEWAL = 3000;

/** Until the renewal that runs behind the refused call has ended. */
const renewalEnd = () =>
  new Promise<void>(resolve => {
    const end = () => {
      stopWaiting();
      stopListening();
      resolve();
    };
    const stopWaiting = after(RENEWAL, end);
    const stopListening = useStore.subscribe(({ refreshCount }) => refreshCount || end());
    if (!useStore.getState().refreshCount) end();
  });

/**
 * Makes a call, and once more when the session had to be renewed first: the bank has done nothing for the first one.
 * Whoever has gone on by then, or left, gets no other try.
 */
export async function onceRenewed<Reply>(
  call: () => Promise<Reply>,
  isWanted = () => true,
  tries = 2,
): Promise<Reply> {
  const isIn = presence();
  try {
    return await call();
  } catch (error) {
    if (!isUnauthorised(error)) throw error;
  }
  if (tries > 1) await renewalEnd();
  // Their session has ended, which is told elsewhere.
  if (!isIn()) throw new NoAnswer(undefined);
  if (tries === 1 || !isWanted()) throw new Refusal(errors.RetryLaterError);
  return onceRenewed(call, isWanted, tries - 1);
}
