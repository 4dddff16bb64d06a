import { after } from '../clock';
import { defaultInActiveTime } from '../constants';
import { lockSession } from './state';

let callOff: (() => void) | undefined;

/** The customer does something, anywhere in the app: the lock waits from now on. It takes nothing from whom a touch is for. */
export function countDeed() {
  callOff?.();
  callOff = after(defaultInActiveTime, lockSession);
  return false;
}

/** For the view around all else. Not all that customers do is a touch of the glass under it. */
export const countedDeeds = {
  onStartShouldSetResponderCapture: countDeed,
  // The phone's own keyboard tells only what was typed.
  onChangeCapture: countDeed,
  onKeyDownCapture: countDeed,
  // A screen reader, or a keyboard that is plugged in, presses without a touch.
  onClickCapture: countDeed,
};
