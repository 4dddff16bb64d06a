import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

let fallbackId: string | undefined;

/**
 * The phone's own permanent identifier. A phone without one gets a random one for this run. Otherwise the bank would
 * mistake all such phones for the same one, and greet its last user.
 */
export async function getUniqueId(): Promise<string> {
  const id = Platform.OS === 'ios' ? await Application.getIosIdForVendorAsync() : Application.getAndroidId();
  if (id) return id;
  fallbackId ??= randomUUID();
  return fallbackId;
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
