// Functions for texts that nothing in this repository uses. They stay because others know their names.

/** Interpolation: fills in the values that a text names in braces, as in "{count} accounts". */
export const translate = (text: string, values: Record<string, unknown> = {}) =>
  Object.entries(values).reduce(
    (before, [name, value]) => before.replaceAll(`{${name}}`, () => String(value)),
    text,
  );

/** Masks a text completely: not even its length can be seen. */
export const hideString = () => '*'.repeat(7);
