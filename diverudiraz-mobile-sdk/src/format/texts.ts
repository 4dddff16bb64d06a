/** "Savings" of "SAVINGS" */
export const capitalize = (text = '') => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** All but the last three digits of a mobile number are hidden. */
export const maskMobileNumber = (number: string) =>
  number.slice(0, 7).replace(/\d/g, '*') + number.slice(7).slice(-3);

/** Letters, digits and full stops: what a search for shares may hold. */
export const isValidSearchInput = (text: string) => /^[a-z\d.]*$/i.test(text);

/** Puts values into the places of a text that bear their names in braces: "{count} accounts". */
export const translate = (text: string, values: Record<string, unknown> = {}) =>
  Object.entries(values).reduce(
    (before, [name, value]) => before.replaceAll(`{${name}}`, () => String(value)),
    text,
  );

/** Stands for a text of which not even the length may be seen. */
export const hideString = () => '*'.repeat(7);
