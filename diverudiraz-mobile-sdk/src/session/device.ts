import { DEVICE_PLATFORM, DEVICE_PLATFORM_VERSION } from '#/platform/build';
import { deviceInfo, getUniqueId } from '#/platform/deviceInfo';

export { openWifiSettings as showInternetSettings } from '#/platform/wifiSettings';
export { getUniqueId };

export const getAppName = async () => deviceInfo.appName;
export const getAppVersion = async () => deviceInfo.version;
export const getAppVersionCode = async () => deviceInfo.buildNumber;
export const getAppPackageName = async () => deviceInfo.packageName;

/** The phone and the app around the passbook. */
export interface DeviceRecord {
  platform: string;
  platformVersion: string;
  name: string;
  version: string;
  code: string;
  package: string;
  deviceId: string;
}

export const readDevice = async (): Promise<DeviceRecord> => ({
  platform: DEVICE_PLATFORM,
  platformVersion: DEVICE_PLATFORM_VERSION,
  name: await getAppName(),
  version: await getAppVersion(),
  code: await getAppVersionCode(),
  package: await getAppPackageName(),
  deviceId: await getUniqueId(),
});
