import { Linking } from 'react-native';

/** Opens an address outside the app: a page, a mail, a call. False when the phone can't. */
export async function openUrl(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url);
    return true;
  } catch {
    return false;
  }
}

export const canOpenUrl = (url: string) => Linking.canOpenURL(url).catch(() => false);

export const openAppSettings = () => Linking.openSettings();
