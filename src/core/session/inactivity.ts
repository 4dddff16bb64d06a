import { after } from '../clock';
import { defaultInActiveTime } from '../constants';
import { lockSession } from './state';

let callOff: (() => void) | undefined;

/** A touch, anywhere in the app: the lock waits from now on. It takes nothing from whom the touch is for. */
export function countTouch() {
  callOff?.();
  callOff = after(defaultInActiveTime, lockSession);
  return false;
}
