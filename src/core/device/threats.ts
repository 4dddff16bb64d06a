import { isAndroid } from '#/platform/build';
import { askForLocation } from '#/platform/location';
import { isAutomated, startThreatScan } from '#/platform/threats';
import { cacheService, localAuthKeys } from '../cache';
import { customerApi } from '../http/customerApi';
import { API_ENDPOINTS } from '../http/endpoints';
import { expectDone } from '../http/parseResponse';
import { currentToken } from '../session/tokens';
import { useStore } from '../store';
import type { ThreatScanEvent } from '../types';
import { userPath } from '../user/userPath';

export const lookoutserviceName = {
  onMaliciousAppDetected: 'onMaliciousAppDetected',
  onNetworkScanSuccess: 'onNetworkScanSuccess',
} as const;

/** The scanner reports everything through this one event. Its `serviceName` says what was found. */
export const lookoutEvents = { onNetworkScanSuccess: 'onNetworkScanSuccess' } as const;

/** Stores what the scanner reports, for the warnings. A safe network removes an earlier warning. */
export function setValueOnUnsafeNetwork(event: ThreatScanEvent) {
  const { setLookoutNetworkData, setLookoutMaliciousAppData } = useStore.getState();
  if (event.serviceName === lookoutserviceName.onNetworkScanSuccess) {
    setLookoutNetworkData(event.isSafe === false ? event : null);
  } else if (isAndroid && event.serviceName === lookoutserviceName.onMaliciousAppDetected) {
    setLookoutMaliciousAppData(event.maliciousApp?.length ? event.maliciousApp : null);
  }
}

/** Starts the scan for threats to this phone. If that fails, the app still opens. */
export const initializeLookoutSdk = () => startThreatScan(setValueOnUnsafeNetwork).catch(() => false);

export const requestLocationPermission = () => askForLocation().catch(() => false);

export const isRunningOnAutomation = () => isAutomated().catch(() => false);

/** What a customer has agreed to: continuing despite harmful apps, or the tips for safe banking. */
type Consent = { appscanConsent: true } | { consent: true };

export const updatingConsentForDosAndDonts = (userId: number, consent: Consent) =>
  customerApi.patch(userPath(userId, API_ENDPOINTS.updatingConsentForDosAndDonts), consent);

/** The customer continues despite harmful apps. Before the sign-in the bank can't be told, so the consent is stored. */
export async function consentToMaliciousApps() {
  const consent = { appscanConsent: true } as const;
  const userId = useStore.getState().user?.id;
  if (userId && (await currentToken())) {
    await updatingConsentForDosAndDonts(userId, consent).catch(() => {});
  } else {
    await cacheService.set(localAuthKeys.maliciousAppScanConsent, consent);
  }
}

/** Sends the stored consent once a customer has signed in. If that fails, it stays stored for the next time. */
export async function updateMaliciousAppConsent(userId?: number) {
  const isWaiting = Boolean(await cacheService.get(localAuthKeys.maliciousAppScanConsent));
  if (!isWaiting || !userId || !(await currentToken())) return;
  try {
    expectDone(await updatingConsentForDosAndDonts(userId, { appscanConsent: true }));
    await cacheService.remove(localAuthKeys.maliciousAppScanConsent);
  } catch {}
}
