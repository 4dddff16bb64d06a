import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';

/**
 * Keeps a file on the phone, in place of an older one of that name, and gives its address there. The phone clears it when
 * it needs the room, and takes it into no backup.
 */
export function keepFile(content: ArrayBuffer, name: string): string {
  const file = new File(Paths.cache, name);
  file.write(new Uint8Array(content));
  return file.uri;
}

/** Lets the customer send a kept file on, or save it elsewhere. */
export const offerFile = (uri: string) => shareAsync(uri).catch(() => {});

/** Shows a kept file; a phone without a viewer for it offers it to other apps. */
export const showFile = (uri: string) => new File(uri).preview().catch(() => offerFile(uri));
