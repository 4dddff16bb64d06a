import { cacheService, localAuthKeys } from '#/core/cache';
import { initializeLookoutSdk, requestLocationPermission } from '#/core/device/threats';
import { boolean, type Infer, object, required } from '#/core/schema';
import { useStore } from '#/core/store';
import { hasThreatScanner } from '#/platform/threats';

/** The permissions that the customer gave on the first run. */
const AppScanPermissions = object({
  locationPermission: required(boolean),
  isAllowedScan: required(boolean),
});
type AppScanPermissions = Infer<typeof AppScanPermissions>;

/**
 * Starts the scan if the customer has allowed it on an earlier run. Those who haven't been asked yet are asked at the
 * sign-in.
 */
export async function startAllowedScan() {
  if (!hasThreatScanner) return;
  const allowed = await cacheService.get(localAuthKeys.lookoutSDKAppPermissions, AppScanPermissions);
  useStore.getState().setIsEnablePermissionModal(!allowed);
  if (allowed) await startScan(allowed.locationPermission);
}

/** Saves the customer's choice, and starts the scan. */
export async function allowScan(withLocation: boolean) {
  const allowed: AppScanPermissions = { locationPermission: withLocation, isAllowedScan: true };
  await cacheService.set(localAuthKeys.lookoutSDKAppPermissions, allowed);
  useStore.getState().setIsEnablePermissionModal(false);
  await startScan(withLocation);
}

async function startScan(withLocation: boolean) {
  if (withLocation) await requestLocationPermission();
  await initializeLookoutSdk();
}
