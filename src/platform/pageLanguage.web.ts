/** Screen readers choose their voice by the page's language. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code;
};
