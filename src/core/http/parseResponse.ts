import { isAxiosError } from 'axios';
import { isWebPage } from '#/platform/isWebPage';
import { crashLevel, logBreadcrumb } from '../analytics/crash';
import { CallError, errors, type Failure, RefusedError } from '../errors';
import { boolean, isAbsent, type Parser, string } from '../schema';
import { NEVER_SENT } from './Api';
import type { ApiErrorBody } from './outcome';

/** What a call resolves with. */
export interface ApiResponse<T> {
  status?: number;
  data?: T | null;
}

const SERVER_ERROR = 500;

function outcomeOf(reply: unknown): Failure {
  if (reply === NEVER_SENT) return 'unsent';
  if (reply === undefined) return 'signedOut';
  const { status = 0 } = reply as ApiResponse<unknown>;
  return status >= 400 && status < SERVER_ERROR ? 'refused' : 'unknown';
}

/**
 * Thrown when the bank hasn't answered. It has no message if the customer knows already: they are offline, the bank is
 * closed or has blocked the request, or their session has ended. Otherwise its message asks them to try again later.
 */
export class NoResponseError extends CallError {
  constructor(reply: unknown) {
    const { status, wasShown } = (reply ?? {}) as ApiResponse<unknown> & ApiErrorBody;
    const wasReached = isAxiosError(reply) || Boolean(status);
    const message = wasReached && !wasShown ? errors.RetryLaterError : '';
    super(outcomeOf(reply), message, { statusCode: status, wasShown });
    this.name = 'NoResponseError';
  }
}

/** Whether a reply is a web page that the network sent, and not an answer from the bank. */
export const isWebPageBody = (data: unknown) => typeof data === 'string' && isWebPage(data);

interface OutcomeFields {
  success?: unknown;
  error?: ApiErrorBody | string | null;
  message?: string;
  status?: unknown;
}

const BAD_REQUEST = 400;

/** Some refusals come with status 200, and only their body says so. */
function refusalIn(data: unknown): RefusedError | undefined {
  const { success, error, message, status } = (data ?? {}) as OutcomeFields;
  if (boolean(success) !== false && !error && Number(status) !== BAD_REQUEST) return undefined;
  const reason = typeof error === 'string' ? error : error?.message;
  return new RefusedError(string(reason) || string(message) || errors.SomethingWentWrong);
}

/** When the caller reads `success` or `error` itself, it also decides what they mean. */
const hasOutcomeFields = (body: unknown) =>
  typeof body === 'object' && body !== null && ('success' in body || 'error' in body);

const isSuccess = ({ status = 0 }: ApiResponse<unknown>) => status >= 200 && status <= 299;

/**
 * Unwraps a reply: returns the parsed body of a real 2xx reply, and throws in every other case. A refusal in the body
 * is thrown too, unless `parse` reads its `success` or `error`.
 *
 * Screens await it before they show a change. There are no optimistic updates, so nothing claims a success too early.
 */
export function parseResponse<T>(reply: ApiResponse<unknown> | undefined, parse: Parser<T>): T;
export function parseResponse<T>(reply?: ApiResponse<T>): T;
export function parseResponse<T>(reply?: ApiResponse<unknown>, parse?: Parser<T>): T {
  const { data } = reply ?? {};
  const isEmpty = isAbsent(data) && !(parse && 'acceptsAbsence' in parse);
  if (!reply || !isSuccess(reply) || isEmpty || isWebPageBody(data)) throw new NoResponseError(reply);
  const missing: string[] = [];
  const body = parse ? parse(data, missing) : (data as T);
  const refusal = parse && hasOutcomeFields(body) ? undefined : refusalIn(data);
  if (refusal) throw refusal;
  if (missing.length > 0) {
    // Each field once: a list may lack it in thousands of rows.
    logBreadcrumb(`reply without ${[...new Set(missing)].join(', ')}`, crashLevel.apiError);
  }
  if (body === undefined) throw new NoResponseError(reply);
  return body;
}

/**
 * For changes that the bank must confirm by `success`. Without that field, nobody knows what was done: it throws a
 * `NoResponseError`, or `otherwise` where customers are told something else. In all other cases it throws like
 * `parseResponse`.
 */
export function expectSuccess(reply?: ApiResponse<unknown>, otherwise: Error = new NoResponseError(reply)) {
  if (!boolean((parseResponse(reply) as OutcomeFields).success)) throw otherwise;
}

/**
 * For calls whose 2xx reply may be empty: the status says that the bank has done what was asked. Throws like
 * `parseResponse`. `parse` parses the body, if there is one.
 */
export function expectDone<T>(reply?: ApiResponse<unknown>, parse?: Parser<T>): T | undefined {
  if (!reply || !isSuccess(reply) || !isAbsent(reply.data)) parseResponse(reply);
  return parse?.(reply?.data);
}
