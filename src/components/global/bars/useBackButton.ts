import { useEffectEvent } from 'react';
import { useOnNavigationFocus } from '#/core/navigation';
import { exitApp, onHardwareBack } from '#/platform/hardwareBack';

/** Handles the phone's Back while the screen is in front. Return `true` when the handler has dealt with it. */
export function useBackButton(handler: () => boolean) {
  // Registered only once: a redraw must not put this handler before that of a sheet that has opened since.
  const press = useEffectEvent(handler);
  useOnNavigationFocus(() => onHardwareBack(() => press()));
}

/** What Back does when there is no screen below. */
export const leaveApp = () => {
  exitApp();
  return true;
};
