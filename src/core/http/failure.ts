import { after } from '../clock';
import { errors, Refusal } from '../errors';
import { NEVER_SENT } from './Api';
import { NoAnswer, type Settled } from './bodyOf';
import type { ApiErrorBody } from './outcome';

/**
 * What a failed call has done at the bank:
 * `refused`: nothing, and the failure has the bank's words;
 * `unsent`: nothing, it never left the phone;
 * `signedOut`: nothing, the session has ended;
 * `unknown`: nobody can tell. What was asked for may have happened all the same, so it must not be asked for again
 * without the customer.
 */
export type Failure = 'refused' | 'unsent' | 'signedOut' | 'unknown';

const SERVER_ERROR = 500;

export function failureOf(error: unknown): Failure {
  if (error instanceof Refusal) return 'refused';
  if (error instanceof NoAnswer) {
    if (error.reply === NEVER_SENT) return 'unsent';
    if (error.reply === undefined) return 'signedOut';
    const { status = 0 } = error.reply as Settled<unknown>;
    return status >= 400 && status < SERVER_ERROR ? 'refused' : 'unknown';
  }
  if (error instanceof Error) return error.message === errors.UnAuthorizedError ? 'signedOut' : 'unknown';
  const { status, statusCode, message } = (error ?? {}) as ApiErrorBody & { status?: number };
  if (status === 401) return 'signedOut';
  return statusCode || message ? 'refused' : 'unknown';
}

/** How long a renewal of the session takes that runs behind the call which needed it. */
const RENEWAL = 3000;

/** Makes a call once more when the session had to be renewed first. The bank has done nothing for the first one. */
export async function afterRenewal<Reply>(call: () => Promise<Reply>): Promise<Reply> {
  try {
    return await call();
  } catch (error) {
    if ((error as { status?: number } | undefined)?.status !== 401) throw error;
    await new Promise<void>(resolve => after(RENEWAL, resolve));
    return call();
  }
}
