import { NativeModules } from 'react-native';
import type { PushMessage } from './push';

/** Tells the bank's campaigns that a notification of theirs was tapped, in the builds that it gives its module for them. */
export function trackNotificationClick({ messageId, data }: PushMessage) {
  NativeModules.CampaignModule?.trackNotificationClick(messageId ?? '', data?.deliveryId ?? '');
}
