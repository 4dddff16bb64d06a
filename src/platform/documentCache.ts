import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { File, Paths } from 'expo-file-system';
import { keepWhole } from './keepWhole';

const fileOf = (address: string) =>
  new File(Paths.cache, `document-${bytesToHex(md5(utf8ToBytes(address)))}.pdf`);

/** Where on the phone a document lies that was read before. The phone clears them when it needs the room. */
export function keptDocument(address: string): string | undefined {
  const file = fileOf(address);
  return file.exists ? file.uri : undefined;
}

/** One that can't be read is fetched anew the next time. */
export function dropDocument(address: string) {
  const file = fileOf(address);
  if (file.exists) file.delete();
}

export const keepDocument = (address: string, content: ArrayBuffer) => keepWhole(fileOf(address), content);
