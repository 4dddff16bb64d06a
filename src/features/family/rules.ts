import { diffDateFromCurrent } from '#/core/dates/dates';
import { REQUEST_STATUS, type SentRequest } from './types';

/** A refused request stays in the list for this many days. */
const SHOWN_FOR = 7;

/** Pending requests are always listed, so that they can be cancelled. */
export function isListed({ familyRequestStatus, numberOfRejects, lastRejectDate }: SentRequest): boolean {
  if (familyRequestStatus !== REQUEST_STATUS.declined) return familyRequestStatus === REQUEST_STATUS.pending;
  if (numberOfRejects !== undefined && Number(numberOfRejects) === 0) return true;
  return Boolean(lastRejectDate) && diffDateFromCurrent(lastRejectDate, 'day') <= SHOWN_FOR;
}

/** The bank's explanation why it didn't send a request. */
interface RefusedRequest {
  message: string;
  /** The name of the person who has been asked already. */
  name: string;
  attemptsLeft?: number;
}

const MAX_ATTEMPTS = 5;

/** Reads the bank's message. It may be a sentence, a sentence with a name, or JSON with a sentence and a count. */
export function readRefusal(message = ''): RefusedRequest {
  const name = /adding (.*?) \(/.exec(message)?.[1] ?? '';
  try {
    const { message: sentence, rejectionCount } = JSON.parse(message);
    const attemptsLeft = Math.max(MAX_ATTEMPTS - Number(rejectionCount ?? Number.NaN), 0);
    return {
      message: String(sentence ?? ''),
      name,
      attemptsLeft: Number.isNaN(attemptsLeft) ? undefined : attemptsLeft,
    };
  } catch {
    return { message, name };
  }
}
