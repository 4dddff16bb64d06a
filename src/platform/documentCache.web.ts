export const getCachedDocument = (_address: string): string | undefined => undefined;

export const deleteCachedDocument = (_address: string) => {};

export const cacheDocument = (_address: string, content: ArrayBuffer): string =>
  URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
