export function saveFile(content: ArrayBuffer, name: string): string {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([content]));
  link.download = name;
  link.click();
  return link.href;
}

/** The browser itself shows what it has saved. */
export const shareFile = async (_uri: string) => {};

export const openFile = shareFile;
