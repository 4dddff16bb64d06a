import { File, FileMode, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { isWebPage } from './isWebPage';
import { toSandbox } from './sandboxPages';

async function beginningOf(file: File) {
  const handle = file.open(FileMode.ReadOnly);
  const bytes = await handle.readBytes(64);
  handle.close();
  return String.fromCharCode(...bytes);
}

/** Saves a file of the web under a name, and gives its place. Fails unless it is there, and all of it. */
export async function saveFile(address: string, name: string): Promise<string> {
  const file = await File.downloadFileAsync(toSandbox(address), new File(Paths.document, name));
  if (isWebPage(await beginningOf(file))) {
    file.delete();
    throw new Error(`A page came in place of ${name}`);
  }
  return file.uri;
}

/** Lets the customer open a saved file, or send it on. */
export const offerFile = (uri: string) => shareAsync(uri).catch(() => {});
