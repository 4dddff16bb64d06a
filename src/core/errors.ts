import { en } from '#/translations/en';
import type { ApiErrorBody } from './http/outcome';

/** The app's own error messages. Code compares them, so they are English in every language. Toasts translate them. */
export const errors = {
  ...en.translation.errors,
  CART_ITEMS_REJECTED: 'CART_ITEMS_REJECTED',
};

/**
 * What a failed call has changed at the bank:
 * `refused`: nothing, and the error usually has the bank's reason;
 * `unsent`: nothing, it never left the phone;
 * `signedOut`: nothing, the session has ended;
 * `unknown`: nobody can tell. The bank may have done what was asked, so there must be no automatic retry.
 */
export type Failure = 'refused' | 'unsent' | 'signedOut' | 'unknown';

/**
 * A failed call to the bank. It has no message if the customer knows already: they are offline, the bank is closed or
 * has blocked the request, or their session has ended.
 */
export class CallError extends Error implements ApiErrorBody {
  readonly statusCode?: number;
  readonly extra?: ApiErrorBody['extra'];
  readonly wasShown?: boolean;

  constructor(
    readonly outcome: Failure,
    message?: string,
    { statusCode, extra, wasShown }: ApiErrorBody = {},
  ) {
    super(message);
    this.statusCode = statusCode;
    this.extra = extra;
    this.wasShown = wasShown;
  }
}

/**
 * A refusal with the bank's own reason, which is shown to the customer. For other failures they see the app's messages.
 */
export class RefusedError extends CallError {
  constructor(message?: string, explanation?: ApiErrorBody) {
    super('refused', message, explanation);
  }
}

/** The key of the text that translates one of these messages. Any other text comes back as it is. */
export function keyOfError(text: string): string {
  const entry = Object.entries(en.translation.errors).find(([, english]) => english === text);
  return entry ? `errors.${entry[0]}` : text;
}
