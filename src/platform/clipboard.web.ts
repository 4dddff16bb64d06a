/** A browser would ask the customer for leave first. */
export async function clearClipboard() {}

export { setStringAsync as copyText } from 'expo-clipboard';
