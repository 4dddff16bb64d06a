import { restoreOrders } from '#/bank/cart/orderState';
import { cacheService, localAuthKeys } from '#/core/cache';
import { describeDevice } from '#/core/device/deviceRecord';
import { boolean, string } from '#/core/schema';
import { useStore } from '#/core/store';
import { deviceInfo } from '#/platform/deviceInfo';

/** Restores settings of earlier runs. They sign nobody in: every start asks for the MPIN. */
export async function restoreFlags() {
  const hasStartedBefore = await cacheService.get(localAuthKeys.has_loadedBefore, boolean);
  if (!hasStartedBefore) cacheService.set(localAuthKeys.has_loadedBefore, true);
  await restoreOrders();
  const device = await describeDevice();
  const isBiometricsEnabled = Boolean(await cacheService.get(localAuthKeys.isBiometricsEnabled));
  useStore.setState({
    isDevice: !deviceInfo.isEmulator,
    isBiometricsEnabled,
    // An iPhone's keychain survives when the app is deleted. A biometric token from an earlier installation is useless,
    // and mustn't keep the sign-in from offering biometrics again.
    biometricToken:
      (isBiometricsEnabled && (await cacheService.get(localAuthKeys.biometricToken, string))) || null,
    skip_intro_screen: Boolean(await cacheService.get(localAuthKeys.skip_intro_screen)),
    has_loadedBefore: Boolean(hasStartedBefore),
    deviceInfo: device,
    unModifiedDeviceDetail: device,
    basicDataLoaded: true,
  });
}
