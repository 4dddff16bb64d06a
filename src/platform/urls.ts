import { Linking } from 'react-native';

/** Opens a URL outside the app: a web page, an email or a call. Returns false if the phone can't. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}
