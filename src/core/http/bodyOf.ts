import { isAxiosError } from 'axios';
import { isWebPage } from '#/platform/isWebPage';
import { crashLevel, logBreadcrumb } from '../crash';
import { errors } from '../errors';
import type { Reader } from '../records';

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

/** The body of a true 2xx reply, read as what it should be; anything else that resolved is thrown. */
export function bodyOf<T>(reply: Settled<unknown> | undefined, read: Reader<T>): T;
export function bodyOf<T>(reply?: Settled<T>): T;
export function bodyOf<T>(reply?: Settled<unknown>, read: Reader<T> = body => body as T): T {
  const { status = 0, data } = reply ?? {};
  if (status < 200 || status > 299 || data === undefined || data === null || data === '' || isPage(data)) {
    throw new NoAnswer(reply);
  }
  const missing: string[] = [];
  const body = read(data, missing);
  if (missing.length > 0) logBreadcrumb(`reply without ${missing.join(', ')}`, crashLevel.apiError);
  if (body === undefined) throw new NoAnswer(reply);
  return body;
}
