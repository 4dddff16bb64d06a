import { after } from '../clock';
import { defaultInActiveTime } from '../constants';
import { lockSession } from './state';

let callOff: (() => void) | undefined;

/**
 * Restarts the idle timer that locks the app, because the customer has done something. Returns false, so that a touch
 * still reaches what it was meant for.
 */
export function countDeed() {
  callOff?.();
  callOff = after(defaultInActiveTime, lockSession);
  return false;
}

/** For the outermost view, which hears of all that customers do. Not all of that is a touch. */
export const countedDeeds = {
  onStartShouldSetResponderCapture: countDeed,
  // The on-screen keyboard reports nothing but changed texts.
  onChangeCapture: countDeed,
  onKeyDownCapture: countDeed,
  // Screen readers and external keyboards press without a touch.
  onClickCapture: countDeed,
};
