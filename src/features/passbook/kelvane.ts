import { DeviceEventEmitter } from 'react-native';
import { onSignOut } from '#/core/session/removal';
import { LogoutUser } from '#/core/session/session';
import type { AppUser } from '#/core/types';
import { isProdEnv, kelvaneEnv } from '#/platform/build';

type Package = typeof import('diverudiraz-mobile-sdk');

let loading: Promise<Package> | undefined;

async function load() {
  const passbook = await import('diverudiraz-mobile-sdk');
  passbook.initializeSDK(isProdEnv ? kelvaneEnv.PROD : kelvaneEnv.TEST);
  onSignOut(passbook.endCustomerSession);
  DeviceEventEmitter.addListener('kelvaneExit', (exit?: { sessionExpired?: boolean }) => {
    if (exit?.sessionExpired) LogoutUser();
  });
  return passbook;
}

/**
 * Loads the passbook's package, once. The first caller starts it: the app's start, a banner, or the passbook's opening.
 */
export function loadPassbook() {
  loading ??= load().catch(error => {
    // In a browser, the connection may have failed. The next caller tries again.
    loading = undefined;
    throw error;
  });
  return loading;
}

/** Prepares the passbook after the start, if the bank's settings have switched it on. */
export async function initialiseKelvaneSDK(isEnabled: boolean) {
  if (isEnabled) await loadPassbook().catch(() => {});
}

/** The passbook signs customers in by their mobile number, so they need one. */
export const showKelvaneBanner = (user: AppUser | null | undefined, isEnabled: boolean) =>
  Boolean(isEnabled && user?.id && user.contactNumber);
