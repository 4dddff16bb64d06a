/** "Savings" for "SAVINGS". */
export const capitalize = (text = '') => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** Masks all but the last three digits of a mobile number. */
export const maskMobileNumber = (number: string) =>
  number.slice(0, 7).replace(/\d/g, '*') + number.slice(7).slice(-3);

/** A search for shares may only contain letters, digits and full stops. */
export const isValidSearchInput = (text: string) => /^[a-z\d.]*$/i.test(text);
