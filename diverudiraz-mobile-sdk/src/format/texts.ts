/** "Savings" of "SAVINGS" */
export const capitalize = (text = '') => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** All but the last three digits of a mobile number are hidden. */
export const maskMobileNumber = (number: string) =>
  number.slice(0, 7).replace(/\d/g, '*') + number.slice(7).slice(-3);

/** Letters, digits and full stops: what a search for shares may hold. */
export const isValidSearchInput = (text: string) => /^[a-z\d.]*$/i.test(text);

/** Interpolation: fills in the values that a text names in braces: "{count} accounts". */
export const translate = (text: string, values: Record<string, unknown> = {}) =>
  Object.entries(values).reduce(
    (before, [name, value]) => before.replaceAll(`{${name}}`, () => String(value)),
    text,
  );

/** Masks a text completely: not even its length can be seen. */
export const hideString = () => '*'.repeat(7);
