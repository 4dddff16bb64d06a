import { cacheService, localAuthKeys } from '#/core/cache';
import { withTimeout } from '#/core/clock';
import { navigate, sameScreenCheck } from '#/core/navigation/navigation';
import { string } from '#/core/schema';
import { fetchUserDetailsByToken } from '#/core/session/session';
import { currentToken } from '#/core/session/tokens';
import { useStore } from '#/core/store';

/** The passbook's parameters, with the customer and their session. Undefined without a mobile number. */
export async function passbookParams(deeplink: object = {}) {
  const { user } = useStore.getState();
  if (!user?.id || !user.contactNumber) return undefined;
  const [token, deviceId] = await Promise.all([
    currentToken(),
    cacheService.get(localAuthKeys.deviceId, string),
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

/** The passbook opens after this time, even if the bank hasn't answered. */
const TIMEOUT = 3000;

/** Opens the passbook with the customer's own session. */
export async function openDiverudiraz(deeplink?: object) {
  const isSameScreen = sameScreenCheck();
  // The passbook can't refresh an expired token. This call by the app does, if necessary.
  await withTimeout(fetchUserDetailsByToken(), TIMEOUT).catch(() => {});
  const params = await passbookParams(deeplink);
  if (params && isSameScreen()) navigate('diverudiraz', params);
}
