import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** The phone's own lasting identifier. */
export async function getUniqueId(): Promise<string> {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  return id ?? '';
}

export const deviceInfo = {
  name: Device.deviceName ?? '',
  brand: Device.brand ?? '',
  model: Device.modelName ?? '',
  osName: Device.osName ?? '',
  osVersion: Device.osVersion ?? '',
  isEmulator: !Device.isDevice,
  appName: Application.applicationName ?? '',
  packageName: Application.applicationId ?? '',
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
};
