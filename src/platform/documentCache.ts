import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { File, Paths } from 'expo-file-system';
import { writeFileSafely } from './writeFileSafely';

const fileOf = (url: string) => new File(Paths.cache, `document-${bytesToHex(md5(utf8ToBytes(url)))}.pdf`);

/** The URI of a document that was downloaded before. The phone deletes such files when it is short of space. */
export function getCachedDocument(url: string): string | undefined {
  const file = fileOf(url);
  return file.exists ? file.uri : undefined;
}

/** Removes a document that can't be read, so that it is downloaded again. */
export function deleteCachedDocument(url: string) {
  const file = fileOf(url);
  if (file.exists) file.delete();
}

export const cacheDocument = (url: string, content: ArrayBuffer) => writeFileSafely(fileOf(url), content);
