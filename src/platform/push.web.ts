import { addDeviceSwitches } from './plenviaDevice';
import type { PushMessage, PushPermission, TapOrigin } from './push';

export type { PushMessage, TapOrigin } from './push';

let tell: ((message: PushMessage, origin: TapOrigin) => void) | undefined;

// A notification is tapped: `pushTap({ data: { screen: 'dashboard' } })`.
addDeviceSwitches({
  pushTap: (message: PushMessage, origin: TapOrigin = 'front') => tell?.(message, origin),
});

/** A page plays a phone that shows notifications; `localStorage.notifications = 'refused'` one that never will. */
export const readPushPermission = async (): Promise<PushPermission> => {
  const granted = localStorage.getItem('notifications') !== 'refused';
  return { granted, canAskAgain: granted };
};
export const askPushPermission = readPushPermission;

/** The bank's pushes don't reach a page. */
export const getPushToken = async () => null;
export const subscribeTopic = async (_topic: string) => {};

export function listenToPushTaps(onTap: typeof tell) {
  tell = onTap;
  return () => {
    tell = undefined;
  };
}
