import { NativeModules } from 'react-native';
import type { PushMessage } from './push';

/** Reports a tap on a campaign's notification. It only works in builds that contain the bank's module for it. */
export function trackNotificationClick({ messageId, data }: PushMessage) {
  NativeModules.CampaignModule?.trackNotificationClick(messageId ?? '', data?.deliveryId ?? '');
}
