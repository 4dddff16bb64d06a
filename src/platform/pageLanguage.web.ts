/** By it a screen reader chooses its voice. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code;
};
