import { en } from '#/translations/en';

/**
 * The app's own failures. They are thrown and compared as well as shown, so they are English in every language.
 * Toasts show them in the customer's own.
 */
export const errors = {
  ...en.translation.errors,
  CART_ITEMS_REJECTED: 'CART_ITEMS_REJECTED',
};

/** A failure for which the bank gives its reason. Customers are shown such words and the app's own, no others. */
export class Refusal extends Error {
  /** A sheet has said it already. */
  isTold = false;
}

/** The key under which every language has one of these texts; any other text comes back as it is. */
export function keyOfError(text: string): string {
  const entry = Object.entries(en.translation.errors).find(([, english]) => english === text);
  return entry ? `errors.${entry[0]}` : text;
}
