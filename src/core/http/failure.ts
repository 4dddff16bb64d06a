import { errors, RefusedError } from '../errors';
import { NEVER_SENT } from './Api';
import type { ApiErrorBody } from './outcome';
import { type ApiResponse, NoResponseError } from './parseResponse';

/**
 * What a failed call has changed at the bank:
 * `refused`: nothing, and the failure has the bank's message;
 * `unsent`: nothing, it never left the phone;
 * `signedOut`: nothing, the session has ended;
 * `unknown`: nobody can tell. The bank may have done what was asked, so there must be no automatic retry.
 */
export type Failure = 'refused' | 'unsent' | 'signedOut' | 'unknown';

const SERVER_ERROR = 500;

/** A 401: the session has ended, or its token is being refreshed. */
export const isUnauthorised = (error: unknown) =>
  (error as Error)?.message === errors.UnAuthorizedError || (error as { status?: number })?.status === 401;

const UNAUTHORISED_TEXTS = ['[Error: UnAuthorized 401]', 'Error: UnAuthorized 401'];

/** `isUnauthorised` for the state of a query, whose error may have been converted to a string. */
export const isUnauthorizedError = ({ error }: { error?: unknown }) =>
  isUnauthorised(error) || UNAUTHORISED_TEXTS.includes(String(error));

export function classifyError(error: unknown): Failure {
  if (error instanceof RefusedError) return 'refused';
  if (error instanceof NoResponseError) {
    if (error.reply === NEVER_SENT) return 'unsent';
    if (error.reply === undefined) return 'signedOut';
    const { status = 0 } = error.reply as ApiResponse<unknown>;
    return status >= 400 && status < SERVER_ERROR ? 'refused' : 'unknown';
  }
  // `fetchUserDetailsByToken` throws a text if nobody is signed in.
  if (isUnauthorised(error) || typeof error === 'string') return 'signedOut';
  if (error instanceof Error) return 'unknown';
  const { statusCode, message } = (error ?? {}) as ApiErrorBody;
  return statusCode || message ? 'refused' : 'unknown';
}

/**
 * For the `catch` of a call whose failure mustn't stop the calls after it. If the session has ended, none may follow:
 * they would be made in the next customer's name.
 */
export function rethrowIfSignedOut(error: unknown): undefined {
  if (classifyError(error) === 'signedOut') throw error;
}
