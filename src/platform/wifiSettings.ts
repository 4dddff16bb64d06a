import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

/** Opens the phone's network settings. On an iPhone an app may open only its own settings. */
export function openWifiSettings() {
  const isAndroid = Platform.OS === 'android';
  const opening = isAndroid ? startActivityAsync(ActivityAction.WIFI_SETTINGS) : Linking.openSettings();
  opening.catch(() => {});
}
