import { create } from 'zustand';
import { resetIdleTimer } from './inactivity';

let isRenderPending = false;

/** Ignores taps until React has re-rendered, which it does in a microtask, too. */
function ignoreTapsUntilRender() {
  isRenderPending = true;
  queueMicrotask(() => {
    isRenderPending = false;
  });
}

/**
 * Re-renders its component as soon as a text has changed, and all pending changes with it. Otherwise React on Android
 * would defer the render until other work is done, and taps would overtake it. It never defers a change of a store.
 */
export const useRenderOnTextChange = create(() => 0);

/**
 * The idle timer, and a lock against double presses. For the root view, which receives every touch and key press, even
 * those in sheets. A phone that was busy delivers all pending taps and key presses at once, and React re-renders only
 * after the last one. A tap that follows another tap or a key press would still hit the old screen: go back twice, send
 * a second code, or order what was chosen before. So it is ignored.
 */
export const activityHandlers = {
  onStartShouldSetResponderCapture() {
    resetIdleTimer();
    return isRenderPending;
  },
  onTouchEndCapture: ignoreTapsUntilRender,
  // The on-screen keyboard only reports changes of the text, no key presses.
  onChangeCapture() {
    resetIdleTimer();
    ignoreTapsUntilRender();
    useRenderOnTextChange.setState(count => count + 1);
  },
  onKeyDownCapture: resetIdleTimer,
  // Screen readers and external keyboards press without a touch.
  onClickCapture(press: { stopPropagation: () => void }) {
    resetIdleTimer();
    if (isRenderPending) press.stopPropagation();
    ignoreTapsUntilRender();
  },
};
