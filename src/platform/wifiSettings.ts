import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';

/** Opens the phone's settings: on Android where the network is chosen. On an iPhone no app may lead further than to its own. */
export function openWifiSettings() {
  const isAndroid = Platform.OS === 'android';
  const opening = isAndroid ? startActivityAsync(ActivityAction.WIFI_SETTINGS) : Linking.openSettings();
  opening.catch(() => {});
}
