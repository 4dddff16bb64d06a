import { DEVICE_PLATFORM, DEVICE_PLATFORM_VERSION } from '#/platform/build';
import { deviceInfo, getUniqueId } from '#/platform/deviceInfo';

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

export async function readDevice(): Promise<DeviceRecord> {
  const { appName, packageName, version, buildNumber } = deviceInfo;
  return {
    platform: DEVICE_PLATFORM,
    platformVersion: DEVICE_PLATFORM_VERSION,
    name: appName,
    version,
    code: buildNumber,
    package: packageName,
    deviceId: await getUniqueId(),
  };
}
