import type { File } from 'expo-file-system';

/** Writes a file, in place of an older one, and gives its address. A part of it is never kept. */
export async function keepWhole(file: File, content: ArrayBuffer): Promise<string> {
  try {
    await file.write(content);
    // An Android phone that is nearly full takes what has room, and says nothing of the rest.
    if (file.size !== content.byteLength) throw new Error('The phone is full.');
  } catch (error) {
    if (file.exists) file.delete();
    throw error;
  }
  return file.uri;
}
