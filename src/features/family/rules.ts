import { diffDateFromCurrent } from '#/core/dates';
import { REQUEST_STATUS, type SentRequest } from './types';

/** The customer sees for so many days that somebody has declined. */
const SHOWN_FOR = 7;

/** A request that waits is always listed, so that it can be taken back. */
export function isListed({ familyRequestStatus, numberOfRejects, lastRejectDate }: SentRequest): boolean {
  if (familyRequestStatus !== REQUEST_STATUS.declined) return familyRequestStatus === REQUEST_STATUS.pending;
  if (numberOfRejects !== undefined && Number(numberOfRejects) === 0) return true;
  return Boolean(lastRejectDate) && diffDateFromCurrent(lastRejectDate, 'day') <= SHOWN_FOR;
}

/** What the bank says about a request that it didn't send on. */
interface RefusedRequest {
  message: string;
  /** Whom the customer has asked already. */
  name: string;
  attemptsLeft?: number;
}

const MOST_ATTEMPTS = 5;

/** Reads the bank's words: a sentence, one with a name in it, or a sentence and a count as JSON. */
export function readRefusal(message = ''): RefusedRequest {
  const name = /adding (.*?) \(/.exec(message)?.[1] ?? '';
  try {
    const { message: sentence, rejectionCount } = JSON.parse(message);
    const attemptsLeft = Math.max(MOST_ATTEMPTS - Number(rejectionCount ?? Number.NaN), 0);
    return {
      message: String(sentence ?? ''),
      name,
      attemptsLeft: Number.isNaN(attemptsLeft) ? undefined : attemptsLeft,
    };
  } catch {
    return { message, name };
  }
}
