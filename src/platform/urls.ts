import { Linking, Platform } from 'react-native';
import { toSandbox } from './sandboxPages';

/** Opens an address outside the app: a web page, a mail or a call. False when the phone can't. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    // In a browser, the sandbox bank's stand-ins replace outside pages.
    await Linking.openURL(Platform.OS === 'web' ? toSandbox(url) : url);
    return true;
  } catch {
    return false;
  }
}
