/** A phone knows the language of its voice by itself. */
export const setPageLanguage = (_code: string) => {};
