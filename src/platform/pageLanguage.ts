/** A phone's screen reader knows the language by itself. */
export const setPageLanguage = (_code: string) => {};
