import { Linking, Platform } from 'react-native';
import { toSandbox } from './sandboxPages';

/** Opens a URL outside the app: a web page, an email or a call. Returns false if the phone can't. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    // In a browser, the sandbox bank's stand-ins replace outside pages.
    await Linking.openURL(Platform.OS === 'web' ? toSandbox(url) : url);
    return true;
  } catch {
    return false;
  }
}
