import { cacheService, localAuthKeys } from '#/core/cache';
import { ifSoon } from '#/core/clock';
import { onceRenewed } from '#/core/http/onceRenewed';
import { currentPlace, navigate } from '#/core/navigation';
import { text } from '#/core/records';
import { fetchUserDetailsByToken } from '#/core/session/session';
import { currentToken } from '#/core/session/tokens';
import { useStore } from '#/core/store';

/** The passbook's parameters, with the customer and their session. Undefined without a mobile number. */
export async function passbookParams(deeplink: object = {}) {
  const { user } = useStore.getState();
  if (!user?.id || !user.contactNumber) return undefined;
  const [token, deviceId] = await Promise.all([
    currentToken(),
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

/** The passbook opens after this time, even if the bank hasn't answered. */
const PATIENCE = 3000;

/** Opens the passbook with the customer's own session. */
export async function openDiverudiraz(deeplink?: object) {
  const isHere = currentPlace();
  // The passbook can't refresh an expired token. This call of the app does, if it is necessary.
  await ifSoon(onceRenewed(fetchUserDetailsByToken), PATIENCE).catch(() => {});
  const params = await passbookParams(deeplink);
  if (params && isHere()) navigate('diverudiraz', params);
}
