import { en } from '#/translations/en';

/** The app's own error messages. Code compares them, so they are English in every language. Toasts translate them. */
export const errors = {
  ...en.translation.errors,
  CART_ITEMS_REJECTED: 'CART_ITEMS_REJECTED',
};

/**
 * A refusal with the bank's own reason, which is shown to the customer. For other failures they see the app's messages.
 */
export class RefusedError extends Error {
  /** A sheet has already told the customer, so a toast mustn't. */
  wasShown = false;
}

/** The key of the text that translates one of these messages. Any other text comes back as it is. */
export function keyOfError(text: string): string {
  const entry = Object.entries(en.translation.errors).find(([, english]) => english === text);
  return entry ? `errors.${entry[0]}` : text;
}
