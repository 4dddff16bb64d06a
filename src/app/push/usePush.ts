import { KV_FCM_TOPIC, PV_FCM_TOPIC } from '#/core/constants';
import { useOnMount } from '#/core/hooks/useOnMount';
import { whenInForeground } from '#/core/session/tellCustomer';
import { useStore } from '#/core/store';
import { onAppState } from '#/platform/appState';
import { listenToPushTaps } from '#/platform/push';
import {
  checkNotificationStatus,
  getFcmToken,
  requestNotificationPermission,
  subscribeFCMTopic,
} from './notifications';
import { onNotificationClick } from './taps';

const storeToken = async () => useStore.getState().setFcmToken(await getFcmToken());

/** Registers the phone for the bank's notifications. Customers who have refused them are reminded now and then. */
export function usePush(setIsReminderDue: (isDue: boolean) => void) {
  useOnMount(() => {
    requestNotificationPermission().then(async isGranted => {
      if (isGranted) await storeToken();
      else if (await checkNotificationStatus()) setIsReminderDue(true);
    });
    subscribeFCMTopic(PV_FCM_TOPIC);
    subscribeFCMTopic(KV_FCM_TOPIC);
    // As with links, the idle lock must come first.
    const stopTaps = listenToPushTaps((message, origin) =>
      whenInForeground(() => onNotificationClick(message, origin)),
    );
    // The customer may have switched notifications on in the phone's settings.
    const stopState = onAppState(state => {
      if (state === 'active' && !useStore.getState().fcmToken) storeToken();
    });
    return () => {
      stopTaps();
      stopState();
    };
  });
}
