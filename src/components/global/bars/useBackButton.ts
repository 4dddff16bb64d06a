import { useEffectEvent } from 'react';
import { after, monotonicNow } from '#/core/clock';
import { useOnNavigationFocus } from '#/core/navigation/navigation';
import { exitApp, onHardwareBack } from '#/platform/hardwareBack';

let ignoredUntil = 0;

/**
 * Handles the phone's Back button while the screen is in front. The handler returns `true` if it has dealt with the
 * press.
 */
export function useBackButton(handler: () => boolean) {
  // Registered only once: a re-render mustn't put this handler before that of a sheet that has opened since.
  const press = useEffectEvent(handler);
  useOnNavigationFocus(() => onHardwareBack(() => monotonicNow() < ignoredUntil || press()));
}

/**
 * Ignores the phone's Back button for a while. Otherwise a customer who keeps pressing it during a call would close the
 * result without having read it.
 */
export function ignoreBackFor(milliseconds: number) {
  ignoredUntil = monotonicNow() + milliseconds;
  // While the next screen's code loads, no screen handles Back.
  after(
    milliseconds,
    onHardwareBack(() => true),
  );
}

/** What Back does when there is no screen below. */
export const leaveApp = () => {
  exitApp();
  return true;
};
