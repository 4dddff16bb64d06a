import type { File } from 'expo-file-system';

/** Writes a file, replacing an older one, and returns its URI. It never leaves half a file behind. */
export async function writeFileSafely(file: File, content: ArrayBuffer): Promise<string> {
  try {
    await file.write(content);
    // An Android phone that is nearly full writes as much as fits, and reports no error.
    if (file.size !== content.byteLength) throw new Error('No storage space left.');
  } catch (error) {
    if (file.exists) file.delete();
    throw error;
  }
  return file.uri;
}
