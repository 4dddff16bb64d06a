import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';

/** Takes whatever text lies on the clipboard away. An empty one stays: Android announces every change. */
export async function clearClipboard() {
  if ((await hasStringAsync()) && (await getStringAsync())) await setStringAsync('');
}

export const copyText = (text: string) => setStringAsync(text);
