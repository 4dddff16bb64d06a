import { KV_FCM_TOPIC, PV_FCM_TOPIC } from '#/core/constants';
import { useOnMount } from '#/core/hooks/useOnMount';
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

const takeToken = async () => useStore.getState().setFcmToken(await getFcmToken());

/** Registers the phone for the bank's notifications. Customers who have refused them are reminded now and then. */
export function usePush(remind: (isDue: boolean) => void) {
  useOnMount(() => {
    requestNotificationPermission().then(async isGranted => {
      if (isGranted) await takeToken();
      else if (await checkNotificationStatus()) remind(true);
    });
    subscribeFCMTopic(PV_FCM_TOPIC);
    subscribeFCMTopic(KV_FCM_TOPIC);
    const stopTaps = listenToPushTaps(onNotificationClick);
    // The customer may have switched notifications on in the phone's settings.
    const stopState = onAppState(state => {
      if (state === 'active' && !useStore.getState().fcmToken) takeToken();
    });
    return () => {
      stopTaps();
      stopState();
    };
  });
}
