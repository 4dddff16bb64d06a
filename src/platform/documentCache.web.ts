export const keptDocument = (_address: string): string | undefined => undefined;

export const dropDocument = (_address: string) => {};

export const keepDocument = (_address: string, content: ArrayBuffer): string =>
  URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
