import { cacheService, localAuthKeys } from '#/core/cache';
import { navigate } from '#/core/navigation';
import { text } from '#/core/records';
import { useStore } from '#/core/store';

/** What the passbook is opened with: the customer and their session. Nothing for a customer without a mobile number. */
export async function passbookParams(deeplink: object = {}) {
  const { user } = useStore.getState();
  if (!user?.id || !user.contactNumber) return undefined;
  const [token, deviceId] = await Promise.all([
    cacheService.get(localAuthKeys.token, text),
    cacheService.get(localAuthKeys.deviceId, text),
  ]);
  return {
    userId: user.contactNumber,
    ssoUserProfile: {
      channel: 'WEALTH',
      deviceId,
      fcmToken: useStore.getState().fcmToken ?? '',
      tokenData: { token },
      pan: user.investorDetails?.identificationNumber,
      deeplink,
    },
  };
}

/** Opens the passbook with the customer's own session. */
export async function openDiverudiraz(deeplink?: object) {
  const params = await passbookParams(deeplink);
  if (params) navigate('diverudiraz', params);
}
