import { CallError, errors, type Failure } from '../errors';

/** A 401: the session has ended, or its token is being refreshed. */
export const isUnauthorised = (error: unknown) =>
  (error as Error)?.message === errors.UnAuthorizedError || (error as { status?: number })?.status === 401;

const UNAUTHORISED_TEXTS = ['[Error: UnAuthorized 401]', 'Error: UnAuthorized 401'];

/** `isUnauthorised` for the state of a query, whose error may have been converted to a string. */
export const isUnauthorizedError = ({ error }: { error?: unknown }) =>
  isUnauthorised(error) || UNAUTHORISED_TEXTS.includes(String(error));

/** What a failed call has changed at the bank. Any other error leaves that unknown. */
export function classifyError(error: unknown): Failure {
  if (error instanceof CallError) return error.outcome;
  // `fetchUserDetailsByToken` throws a text if nobody is signed in.
  return isUnauthorised(error) || typeof error === 'string' ? 'signedOut' : 'unknown';
}

/**
 * For the `catch` of a call whose failure mustn't stop the calls after it. If the session has ended, none may follow:
 * they would be made in the next customer's name.
 */
export function rethrowIfSignedOut(error: unknown): undefined {
  if (classifyError(error) === 'signedOut') throw error;
}
