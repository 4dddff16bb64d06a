import { hasStringAsync, setStringAsync } from 'expo-clipboard';

/** Takes whatever text lies on the clipboard away. */
export async function clearClipboard() {
  if (await hasStringAsync()) await setStringAsync('');
}

export const copyText = (text: string) => setStringAsync(text);
