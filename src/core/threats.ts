import { isAndroid } from '#/platform/build';
import { askForLocation } from '#/platform/location';
import { isAutomated, startThreatScan } from '#/platform/threats';
import { cacheService, localAuthKeys } from './cache';
import { API_ENDPOINTS } from './endpoints';
import { Api } from './http/Api';
import { expectDone } from './http/bodyOf';
import { currentToken } from './session/tokens';
import { useStore } from './store';
import type { ThreatScanEvent } from './types';
import { userPath } from './userPath';

export const lookoutserviceName = {
  onMaliciousAppDetected: 'onMaliciousAppDetected',
  onNetworkScanSuccess: 'onNetworkScanSuccess',
} as const;

/** Keeps what the scanner reports where the warnings look for it. A safe network takes an earlier warning back. */
export function setValueOnUnsafeNetwork(event: ThreatScanEvent) {
  const { setLookoutNetworkData, setLookoutMaliciousAppData } = useStore.getState();
  if (event.serviceName === lookoutserviceName.onNetworkScanSuccess) {
    setLookoutNetworkData(event.isSafe === false ? event : null);
  } else if (isAndroid && event.serviceName === lookoutserviceName.onMaliciousAppDetected) {
    setLookoutMaliciousAppData(event.maliciousApp?.length ? event.maliciousApp : null);
  }
}

/** Starts the scan for threats to this phone. One that can't start must not keep anybody from the app. */
export const initializeLookoutSdk = () => startThreatScan(setValueOnUnsafeNetwork).catch(() => false);

export const requestLocationPermission = () => askForLocation().catch(() => false);

export const isRunningOnAutomation = () => isAutomated().catch(() => false);

/** Other sheets wait while the customer is warned of an unsafe network. */
export const useIsNetworkTrusted = () => useStore(state => state.lookoutNetworkData === null);

/** Whether any threat to the phone is being warned of. */
export const useIsThreatened = () =>
  useStore(state => Boolean(state.lookoutNetworkData || state.lookoutMaliciousAppData));

/** What a customer agreed to: to go on beside harmful apps, or the tips for safe banking. */
type Consent = { appscanConsent: true } | { consent: true };

export const updatingConsentForDosAndDonts = (userId: number, consent: Consent) =>
  Api.patch(userPath(userId, API_ENDPOINTS.updatingConsentForDosAndDonts), consent);

/** Goes on beside harmful apps. Before the sign-in the bank can't be told; it is when the customer arrives. */
export async function consentToMaliciousApps() {
  const consent = { appscanConsent: true } as const;
  const userId = useStore.getState().user?.id;
  if (userId && (await currentToken())) {
    await updatingConsentForDosAndDonts(userId, consent).catch(() => {});
  } else {
    await cacheService.set(localAuthKeys.maliciousAppScanConsent, consent);
  }
}

/** Sends the consent that waits for a customer to arrive, and again next time when it fails. */
export async function updateMaliciousAppConsent(userId?: number) {
  const isWaiting = Boolean(await cacheService.get(localAuthKeys.maliciousAppScanConsent));
  if (!isWaiting || !userId || !(await currentToken())) return;
  try {
    expectDone(await updatingConsentForDosAndDonts(userId, { appscanConsent: true }));
    await cacheService.remove(localAuthKeys.maliciousAppScanConsent);
  } catch {}
}
