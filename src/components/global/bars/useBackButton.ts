import { useEffectEvent } from 'react';
import { after, monotonicNow } from '#/core/clock';
import { useOnNavigationFocus } from '#/core/navigation';
import { exitApp, onHardwareBack } from '#/platform/hardwareBack';

let heldUntil = 0;

/** Handles the phone's Back while the screen is in front. Return `true` when the handler has dealt with it. */
export function useBackButton(handler: () => boolean) {
  // Registered only once: a redraw must not put this handler before that of a sheet that has opened since.
  const press = useEffectEvent(handler);
  useOnNavigationFocus(() => onHardwareBack(() => monotonicNow() < heldUntil || press()));
}

/**
 * Ignores the phone's Back for a while. Whoever pressed it again and again during a call would close its outcome unread.
 */
export function ignoreBackFor(milliseconds: number) {
  heldUntil = monotonicNow() + milliseconds;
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
