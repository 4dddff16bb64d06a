/** A browser would ask for permission first. */
export async function clearClipboard() {}

export { setStringAsync as copyText } from 'expo-clipboard';
