import { cacheService, localAuthKeys } from '#/core/cache';
import { navigate } from '#/core/navigation';
import { useStore } from '#/core/store';

/** Opens the passbook with the customer's own session. */
export async function openDiverudiraz(deeplink: object = {}) {
  const { user, fcmToken } = useStore.getState();
  if (!user?.id || !user.contactNumber) return;
  const [token, deviceId] = await Promise.all([
    cacheService.get<string>(localAuthKeys.token),
    cacheService.get<string>(localAuthKeys.deviceId),
  ]);
  navigate('diverudiraz', {
    userId: user.contactNumber,
    ssoUserProfile: {
      channel: 'WEALTH',
      deviceId,
      fcmToken: fcmToken ?? '',
      tokenData: { token },
      pan: user.investorDetails?.identificationNumber,
      deeplink,
    },
  });
}
