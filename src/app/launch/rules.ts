import type { DeepLinkStatus, DeviceInfo, FCServerStatus, FilterSchemeByInsIdData } from '#/core/types';
import { diffBetweenFirebaseTimestamp } from '#/core/upgradeWindow';

/** Whether the bank's planned upgrade is going on. */
export const isUpgradeOpen = (status: FCServerStatus, now: number) =>
  status.isFCDown && diffBetweenFirebaseTimestamp(status, now);

/** Whether a version text is behind another. A part that one of them lacks decides nothing: 1.2 isn't behind 1.2.1. */
export function isOlderVersion(installed: string, latest: string): boolean {
  const parts = installed.split('.').map(Number);
  for (const [place, part] of latest.split('.').map(Number).entries()) {
    if (part > parts[place]) return true;
    if (part < parts[place]) return false;
  }
  return false;
}

interface Arrival {
  device: DeviceInfo;
  isNewDevice: boolean;
  link: DeepLinkStatus | null;
  fund?: FilterSchemeByInsIdData | null;
}

type FirstStop = 'mpin' | 'introduction' | 'signUp' | 'home' | { page: string };

/** Where a start leads. A link waits until the customer has signed in. */
export function firstStop({ device, isNewDevice, link, fund }: Arrival): FirstStop {
  if (device.mpinSetup && device.appUserId) return 'mpin';
  if (isNewDevice) return 'introduction';
  if (link?.isLogin || fund?.isLoginRequired) return 'signUp';
  const page = link?.page || fund?.filterSchemeData;
  return page ? { page } : 'home';
}
