import { cacheService, localAuthKeys } from '#/core/cache';
import { androidVersion33, dateFormats } from '#/core/constants';
import { formatToday } from '#/core/dates/dates';
import { string } from '#/core/schema';
import { DEVICE_PLATFORM_VERSION, isAndroid } from '#/platform/build';
import { askPushPermission, getPushToken, readPushPermission, subscribeTopic } from '#/platform/push';

/** Asks for permission to show notifications. Remembers when the customer refuses for good. */
export async function requestNotificationPermission(): Promise<boolean> {
  // Android 12 and older don't ask. Customers who switch notifications off there aren't reminded of them.
  if (isAndroid && Number(DEVICE_PLATFORM_VERSION) < androidVersion33) return true;
  try {
    const { granted, canAskAgain } = await askPushPermission();
    if (granted) await cacheService.set(localAuthKeys.notification_s_n_ask_key, null);
    else if (!canAskAgain) {
      await cacheService.set(
        localAuthKeys.notification_s_n_ask_key,
        localAuthKeys.notification_s_n_ask_value,
      );
    }
    return granted;
  } catch {
    return false;
  }
}

/**
 * Whether to remind a customer who refused notifications: at most once a day. Calling this counts as today's reminder.
 */
export async function checkNotificationStatus(): Promise<boolean> {
  const refusal = await cacheService.get(localAuthKeys.notification_s_n_ask_key, string);
  const lastDay = await cacheService.get(localAuthKeys.notification_s_modal_time, string);
  const today = formatToday(dateFormats.YYYYMMDD);
  if (!refusal || (lastDay && lastDay >= today)) return false;
  await cacheService.set(localAuthKeys.notification_s_modal_time, today);
  return true;
}

export const checkIfNotificationPermissionHave = () =>
  readPushPermission().then(
    ({ granted }) => granted,
    () => false,
  );

/** This phone's push token, by which the bank sends notifications. Null without permission. */
export const getFcmToken = async () =>
  (await checkIfNotificationPermissionHave()) ? getPushToken().catch(() => null) : null;

export const subscribeFCMTopic = (topic: string) => void subscribeTopic(topic).catch(() => {});
