import { after } from '../clock';
import { errors, RefusedError } from '../errors';
import { sameUserCheck } from '../session/sameUserCheck';
import { useStore } from '../store';
import { isUnauthorised } from './failure';
import { NoResponseError } from './parseResponse';

/**
 * The bank has accepted no token for a call. That says nothing about the call itself: the bank may accept it later, for
 * example once a slow token refresh has ended.
 */
export class TokenRefusedError extends RefusedError {}

/** The longest time that a call waits for the new token. */
const REFRESH_TIMEOUT = 10_000;

/** Resolves when no token refresh is running any more, or when it takes too long. */
const waitForRefresh = () =>
  new Promise<void>(resolve => {
    const end = () => {
      stopWaiting();
      stopListening();
      resolve();
    };
    const stopWaiting = after(REFRESH_TIMEOUT, end);
    const stopListening = useStore.subscribe(({ refreshCount }) => refreshCount || end());
    if (!useStore.getState().refreshCount) end();
  });

/**
 * Retries a call that was refused with a 401, once the token has been refreshed. That is safe: the bank did nothing for
 * the first call. There is no retry if the customer has signed out, or if `isWanted` says that they have moved on.
 * `customerApi` uses this for each call, so only steps that have to be repeated together need it themselves.
 */
export async function withTokenRefresh<Reply>(
  call: () => Promise<Reply>,
  isWanted = () => true,
  tries = 2,
): Promise<Reply> {
  const isSameUser = sameUserCheck();
  try {
    return await call();
  } catch (error) {
    if (!isUnauthorised(error)) throw error;
  }
  if (tries > 1) await waitForRefresh();
  // The customer has left. Other code tells them that their session has ended.
  if (!isSameUser()) throw new NoResponseError(undefined);
  if (tries === 1 || !isWanted()) throw new TokenRefusedError(errors.RetryLaterError);
  return withTokenRefresh(call, isWanted, tries - 1);
}
