import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { addToDownloads, type DownloadNotice } from './downloads';
import { keepWhole } from './keepWhole';

/**
 * Keeps a file on the phone, in place of an older one of that name, and gives its address there. The phone clears it when
 * it needs the room, and takes it into no backup; the copy among its downloads is the customer's own.
 */
export async function keepFile(content: ArrayBuffer, name: string, notice: DownloadNotice) {
  const address = await keepWhole(new File(Paths.cache, name), content);
  await addToDownloads(address, notice);
  return address;
}

/** Lets the customer send a kept file on, or save it elsewhere. */
export const offerFile = (uri: string) => shareAsync(uri).catch(() => {});

/** Shows a kept file; a phone without a viewer for it offers it to other apps. */
export const showFile = (uri: string) => new File(uri).preview().catch(() => offerFile(uri));
