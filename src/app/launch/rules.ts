import type { DeepLinkStatus, DeviceInfo, FCServerStatus, FilterSchemeByInsIdData } from '#/core/types';
import { diffBetweenFirebaseTimestamp } from './maintenanceWindow';

/** Whether the bank's planned upgrade is going on now. */
export const isUpgradeInProgress = (status: FCServerStatus, now: number) =>
  status.isFCDown && diffBetweenFirebaseTimestamp(status, now);

/** Compares two versions, but only the parts that both have: 1.2 isn't older than 1.2.1. */
export function isOlderVersion(installed: string, latest: string): boolean {
  const parts = installed.split('.').map(Number);
  for (const [index, part] of latest.split('.').map(Number).entries()) {
    if (part > parts[index]) return true;
    if (part < parts[index]) return false;
  }
  return false;
}

interface LaunchContext {
  device: DeviceInfo;
  isNewDevice: boolean;
  link: DeepLinkStatus | null;
  fund?: FilterSchemeByInsIdData | null;
}

type ScreenAfterLaunch = 'mpin' | 'introduction' | 'signUp' | 'home' | { page: string };

/** The screen after the start. For a customer with an MPIN, a deep link waits until they have signed in. */
export function screenAfterLaunch({ device, isNewDevice, link, fund }: LaunchContext): ScreenAfterLaunch {
  if (device.mpinSetup && device.appUserId) return 'mpin';
  if (isNewDevice) return 'introduction';
  if (link?.isLogin || fund?.isLoginRequired) return 'signUp';
  const page = link?.page || fund?.filterSchemeData;
  return page ? { page } : 'home';
}
