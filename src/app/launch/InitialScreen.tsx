import { useEffect } from 'react';
import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/global/Box';
import { cacheService, localAuthKeys } from '#/core/cache';
import { uploadDeviceInfo } from '#/core/deviceRecord';
import { bodyOf } from '#/core/http/bodyOf';
import { navigate } from '#/core/navigation';
import { getUniqueId } from '#/platform/deviceInfo';

async function launch() {
  await cacheService.remove(localAuthKeys.token);
  await cacheService.remove(localAuthKeys.refreshToken);
  const uniqueId = await getUniqueId();
  const device = bodyOf(await uploadDeviceInfo({ uniqueId }, 'get'));
  await cacheService.set(localAuthKeys.deviceUniqueId, device.uniqueId);
  await cacheService.set(localAuthKeys.shortName, device.shortName);
  await cacheService.set(localAuthKeys.mpinSetup, device.mpinSetup);
  navigate(device.mpinSetup ? 'signInMpin' : 'app_journey');
}

/** From the icon's tap to the first real screen. */
export function InitialScreen() {
  useEffect(() => {
    launch();
  }, []);
  return (
    <Box flex={1} backgroundColor="mainBackground" alignItems="center" justifyContent="center">
      <ActivityIndicator size={15} />
    </Box>
  );
}
