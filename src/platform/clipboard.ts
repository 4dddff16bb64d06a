import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';

/** Clears the clipboard. An empty one is left alone, because Android announces every change. */
export async function clearClipboard() {
  if ((await hasStringAsync()) && (await getStringAsync())) await setStringAsync('');
}

export const copyText = (text: string) => setStringAsync(text);
