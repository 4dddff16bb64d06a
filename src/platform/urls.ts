import { Linking, Platform } from 'react-native';
import { toSandbox } from './sandboxPages';

/** Opens an address outside the app: a page, a mail, a call. False when the phone can't. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    // A browser finds the pages that the sandbox bank stands in for.
    await Linking.openURL(Platform.OS === 'web' ? toSandbox(url) : url);
    return true;
  } catch {
    return false;
  }
}
