import { pause } from '../clock';
import { errors } from '../errors';

const RENEWAL_TAKES = 3000;

export const isUnauthorised = (error: unknown) =>
  (error as Error)?.message === errors.UnAuthorizedError || (error as { status?: number })?.status === 401;

/**
 * Sends a call, and once more should its token have been too old: where the client doesn't do that itself, the new
 * token is fetched meanwhile. Whoever has gone on by then gets no second try.
 */
export async function onceRenewed<T>(send: () => Promise<T>, isWanted = () => true): Promise<T> {
  try {
    return await send();
  } catch (error) {
    if (!isUnauthorised(error)) throw error;
  }
  await pause(RENEWAL_TAKES);
  if (!isWanted()) throw new Error(errors.RetryLaterError);
  return send().catch(error => {
    throw isUnauthorised(error) ? new Error(errors.RetryLaterError) : error;
  });
}
