import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';

/** A notification, as the bank sent it. */
export interface PushMessage {
  messageId?: string;
  /** The screen that it leads to, and the campaign's own number for it. */
  data?: { screen?: string; deliveryId?: string };
}

/** Where a tapped notification was shown: over the open app, beside it, or while it was closed. */
export type TapOrigin = 'front' | 'background' | 'start';

export interface PushPermission {
  granted: boolean;
  /** False once the customer has refused for good. */
  canAskAgain: boolean;
}

/** app.config.ts names it as the one for all that comes without a channel. */
const CHANNEL = 'test-channel';
const isAndroid = Platform.OS === 'android';

export const askPushPermission = (): Promise<PushPermission> => Notifications.requestPermissionsAsync();

export const readPushPermission = (): Promise<PushPermission> => Notifications.getPermissionsAsync();

export const getPushToken = async () => String((await Notifications.getDevicePushTokenAsync()).data);

/** Notices to everybody. An iPhone has no topics of its own: there the bank keeps the list. */
export async function subscribeTopic(topic: string) {
  if (isAndroid) await Notifications.subscribeToTopicAsync(topic);
}

/** Shows notifications, and tells of each one that is tapped, the one that started the app included. */
export function listenToPushTaps(onTap: (message: PushMessage, origin: TapOrigin) => void) {
  const shownInFront = new Set<string>();
  Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'My channel',
    description: 'A channel to categorise your notifications',
    importance: Notifications.AndroidImportance.HIGH,
    sound: 'default',
    enableVibrate: true,
  }).catch(() => {});
  // Over the open app only Android shows them.
  Notifications.setNotificationHandler({
    handleNotification: async ({ request }) => {
      shownInFront.add(request.identifier);
      return {
        shouldShowBanner: isAndroid,
        shouldShowList: isAndroid,
        shouldPlaySound: isAndroid,
        shouldSetBadge: false,
      };
    },
  });

  const tell = ({ notification }: Notifications.NotificationResponse, origin: TapOrigin) => {
    const { identifier, content, trigger } = notification.request;
    // An iPhone has the bank's own fields there, and only what lies under `body` in the content.
    const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
    onTap({ messageId: identifier, data: { ...payload, ...content.data } }, origin);
  };
  const starter = Notifications.getLastNotificationResponse();
  if (starter) {
    Notifications.clearLastNotificationResponse();
    tell(starter, 'start');
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(response => {
    const wasInFront = shownInFront.has(response.notification.request.identifier);
    tell(response, wasInFront ? 'front' : 'background');
  });
  return () => subscription.remove();
}
