import { File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { toSandbox } from './sandboxPages';

/** Saves a file of the web under a name, and gives its place. Fails unless all of it is there. */
export async function saveFile(address: string, name: string): Promise<string> {
  const { uri } = await File.downloadFileAsync(toSandbox(address), new File(Paths.document, name));
  return uri;
}

/** Lets the customer open a saved file, or send it on. */
export const offerFile = (uri: string) => shareAsync(uri).catch(() => {});
