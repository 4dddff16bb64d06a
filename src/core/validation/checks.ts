export const isObjectEmpty = (value?: object | null) => Boolean(value) && Object.keys(value!).length === 0;

/** Whether a value is a text that contains more than spaces. */
export const notEmptyString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';

/** Compares two texts, ignoring case. Two missing texts are equal. */
export const compareTwoStrings = (first?: string | null, second?: string | null) =>
  first?.toLowerCase() === second?.toLowerCase();

/** Whether a text contains the search term. Keyboards add a space after a completed word, which is ignored. */
export const matches = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase());
