import { addDeviceSwitches } from './plenviaDevice';
import type { PushMessage, PushPermission, TapOrigin } from './push';

export type { PushMessage, TapOrigin } from './push';

let listener: ((message: PushMessage, origin: TapOrigin) => void) | undefined;

// Taps a notification: `pushTap({ data: { screen: 'dashboard' } })`.
addDeviceSwitches({
  pushTap: (message: PushMessage, origin: TapOrigin = 'front') => listener?.(message, origin),
});

/** Notifications are allowed by default. With `localStorage.notifications = 'refused'` they never are. */
export const readPushPermission = async (): Promise<PushPermission> => {
  const granted = localStorage.getItem('notifications') !== 'refused';
  return { granted, canAskAgain: granted };
};
export const askPushPermission = readPushPermission;

/** A page gets no push notifications from the bank. */
export const getPushToken = async () => null;
export const subscribeTopic = async (_topic: string) => {};

export function listenToPushTaps(onTap: typeof listener) {
  listener = onTap;
  return () => {
    listener = undefined;
  };
}
