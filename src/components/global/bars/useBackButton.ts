import { useEffectEvent } from 'react';
import { useOnNavigationFocus } from '#/core/navigation';
import { exitApp, onHardwareBack } from '#/platform/hardwareBack';

/** Hears the phone's Back while the screen is in front. `true` from the handler ends the matter. */
export function useBackButton(handler: () => boolean) {
  // Registered once: a screen that is drawn anew must not get ahead of a sheet that opened over it.
  const press = useEffectEvent(handler);
  useOnNavigationFocus(() => onHardwareBack(() => press()));
}

/** What Back does where nothing lies below. */
export const leaveApp = () => {
  exitApp();
  return true;
};
