export const getCachedDocument = (_url: string): string | undefined => undefined;

export const deleteCachedDocument = (_url: string) => {};

export const cacheDocument = (_url: string, content: ArrayBuffer): string =>
  URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
