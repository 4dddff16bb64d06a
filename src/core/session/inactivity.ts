import { after, monotonicNow } from '../clock';
import { defaultInActiveTime } from '../constants';
import { lockSession } from './state';

let cancel: (() => void) | undefined;
let lastActivity = Number.POSITIVE_INFINITY;

/**
 * Restarts the idle timer that locks the app, because the customer has done something. Returns false, so that a touch
 * still reaches what it was meant for.
 */
export function resetIdleTimer() {
  cancel?.();
  lastActivity = monotonicNow();
  cancel = after(defaultInActiveTime, lockSession);
  return false;
}

/**
 * Whether the idle time is over. Phones run no timers in the background, so the timer itself would only lock the app
 * after the customer's return.
 */
export const isIdle = () => monotonicNow() - lastActivity > defaultInActiveTime;
