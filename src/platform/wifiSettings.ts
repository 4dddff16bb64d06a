import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Platform } from 'react-native';
import { openUrl } from './urls';

/** Opens the page of the phone's settings on which the network is chosen. */
export function openWifiSettings() {
  if (Platform.OS === 'android') startActivityAsync(ActivityAction.WIFI_SETTINGS).catch(() => {});
  else openUrl('App-Prefs:root=WIFI');
}
