import { DeviceEventEmitter } from 'react-native';
import { whenCustomerLeaves } from '#/core/session/removal';
import { LogoutUser } from '#/core/session/session';
import type { AppUser } from '#/core/types';
import { isProdEnv, kelvaneEnv } from '#/platform/build';

type Package = typeof import('diverudiraz-mobile-sdk');

let loading: Promise<Package> | undefined;

async function load() {
  const passbook = await import('diverudiraz-mobile-sdk');
  passbook.initializeSDK(isProdEnv ? kelvaneEnv.PROD : kelvaneEnv.TEST);
  whenCustomerLeaves(passbook.leaveCustomer);
  DeviceEventEmitter.addListener('kelvaneExit', (exit?: { sessionExpired?: boolean }) => {
    if (exit?.sessionExpired) LogoutUser();
  });
  return passbook;
}

/** The passbook's package. Whatever asks for it first gets it ready: the start of the app, a banner, or its opening. */
export function loadPassbook() {
  loading ??= load().catch(error => {
    // A page may have lost its connection: the next to ask tries again.
    loading = undefined;
    throw error;
  });
  return loading;
}

/** Prepares the passbook after the start of the app, when the bank's settings have it. */
export async function initialiseKelvaneSDK(isEnabled: boolean) {
  if (isEnabled) await loadPassbook().catch(() => {});
}

/** The passbook signs customers on by their mobile number: without one there is no way in. */
export const showKelvaneBanner = (user: AppUser | null | undefined, isEnabled: boolean) =>
  Boolean(isEnabled && user?.id && user.contactNumber);
