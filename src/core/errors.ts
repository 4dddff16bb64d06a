import { en } from '#/translations/en';

/**
 * The app's own failures. They are thrown and compared as well as shown, so they are English in every language.
 */
export const errors = {
  ...en.translation.errors,
  CART_ITEMS_REJECTED: 'CART_ITEMS_REJECTED',
};
