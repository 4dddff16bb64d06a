import { addDeviceSwitches } from './plenviaDevice';
import type { PushMessage, PushPermission, TapOrigin } from './push';

export type { PushMessage, TapOrigin } from './push';

let permission: PushPermission = { granted: true, canAskAgain: true };
let tell: ((message: PushMessage, origin: TapOrigin) => void) | undefined;

addDeviceSwitches({
  /** A notification is tapped: `pushTap({ data: { screen: 'dashboard' } })`. */
  pushTap: (message: PushMessage, origin: TapOrigin = 'front') => tell?.(message, origin),
  pushPermission(granted: boolean, canAskAgain = true) {
    permission = { granted, canAskAgain };
  },
});

export const askPushPermission = async () => permission;
export const readPushPermission = async () => permission;

/** The bank's pushes don't reach a page. */
export const getPushToken = async () => null;
export const subscribeTopic = async (_topic: string) => {};

export function listenToPushTaps(onTap: typeof tell) {
  tell = onTap;
  return () => {
    tell = undefined;
  };
}
