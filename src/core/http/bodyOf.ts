import { isAxiosError } from 'axios';
import { isWebPage } from '#/platform/isWebPage';
import { crashLevel, logBreadcrumb } from '../crash';
import { errors, Refusal } from '../errors';
import { flag, type Reader } from '../records';
import type { ApiErrorBody } from './outcome';

/** What a call resolves with: a real reply, or what the client makes of some failures. */
export interface Settled<T> {
  status?: number;
  data?: T | null;
}

/**
 * A call that resolved without an answer. Being offline, a closed bank and an ended session have been told by then,
 * so those carry no words; a bank that broke down, or sent nothing, has still to be excused.
 */
export class NoAnswer extends Error {
  constructor(readonly reply: unknown) {
    const wasReached = isAxiosError(reply) || Boolean((reply as Settled<unknown>)?.status);
    super(wasReached ? errors.RetryLaterError : '');
    this.name = 'NoAnswer';
  }
}

const isPage = (data: unknown) => typeof data === 'string' && isWebPage(data);

interface Verdict {
  success?: unknown;
  error?: ApiErrorBody | string | null;
  message?: string;
}

/** Some of the bank's refusals come as a 200, and say so in the body. */
function refusalIn(data: unknown): Refusal | undefined {
  const { success, error, message } = data as Verdict;
  if (flag(success) !== false && !error) return undefined;
  const words = typeof error === 'string' ? error : error?.message;
  return new Refusal(words || message || errors.SomethingWentWrong);
}

/** Who reads the bank's verdict decides by it. */
const hasVerdict = (body: unknown) =>
  typeof body === 'object' && body !== null && ('success' in body || 'error' in body);

const isBlank = (data: unknown) => data === undefined || data === null || data === '';
const isSuccess = ({ status = 0 }: Settled<unknown>) => status >= 200 && status <= 299;

/**
 * The body of a true 2xx reply, read as what it should be; anything else that resolved is thrown. So is a refusal,
 * unless `read` reads its `success` or `error`.
 */
export function bodyOf<T>(reply: Settled<unknown> | undefined, read: Reader<T>): T;
export function bodyOf<T>(reply?: Settled<T>): T;
export function bodyOf<T>(reply?: Settled<unknown>, read?: Reader<T>): T {
  const { data } = reply ?? {};
  if (!reply || !isSuccess(reply) || isBlank(data) || isPage(data)) throw new NoAnswer(reply);
  const missing: string[] = [];
  const body = read ? read(data, missing) : (data as T);
  const refusal = read && hasVerdict(body) ? undefined : refusalIn(data);
  if (refusal) throw refusal;
  if (missing.length > 0) logBreadcrumb(`reply without ${missing.join(', ')}`, crashLevel.apiError);
  if (body === undefined) throw new NoAnswer(reply);
  return body;
}

/**
 * For a call that is answered by nothing but the bank's having done it: a 2xx reply needn't have a body then. Fails as
 * `bodyOf` does.
 */
export function expectDone(reply?: Settled<unknown>) {
  if (!reply || !isSuccess(reply) || !isBlank(reply.data)) bodyOf(reply);
}
