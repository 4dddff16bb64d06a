import { deviceInfo } from '#/platform/deviceInfo';
import type { AppUser, DeviceInfo } from '../types';

export const getDeviceModal = () => `${deviceInfo.brand} - ${deviceInfo.model}`;

const SEPARATOR = '-'.repeat(33);

/** The end of an email to support: details of the phone and the customer. */
export function getDeviceDetails(device?: DeviceInfo | null, user?: AppUser | null): string {
  if (!device) return '';
  // The bank's record of the phone may lack its name and system.
  const { name, osName, osVersion, version, buildNumber } = deviceInfo;
  const lines = [
    ...Array(8).fill(''),
    SEPARATOR,
    'Device Details:-',
    '',
    `Device : ${device.deviceName ?? name}`,
    `OS : ${device.osName ?? osName}`,
    `OS SDK Version : ${device.osSDKVersion ?? osVersion}`,
    `App Version Name : ${version}.${buildNumber}`,
    `App Version Code : ${version}`,
    `Build Number : ${buildNumber}`,
    `Device ID : ${device.deviceId || device.id || '-'}`,
  ];
  if (user) {
    lines.push(
      '',
      SEPARATOR,
      'User Details :-',
      '',
      `Name : ${user.name ?? '-'}`,
      `Contact Number : ${user.contactNumber ?? '-'}`,
      `Plenvia ID : ${user.primaryAccounts?.[0]?.uniqueId ?? '-'}`,
    );
  }
  return lines.join('\n');
}
