import { create } from 'zustand';
import { resetIdleTimer } from './session/inactivity';

let isOutdated = false;

/** React redraws in a microtask, too. */
function awaitRedraw() {
  isOutdated = true;
  queueMicrotask(() => {
    isOutdated = false;
  });
}

/**
 * The number of changed texts. For the component around the outermost view. On Android, React puts off the redraw after a
 * key until other work is done, and taps would overtake it. It never puts off a change of a store, and redraws the rest
 * with it.
 */
export const useTextChangeCount = create(() => 0);

/**
 * The idle timer, and a lock against double presses. For the outermost view, which hears of all that customers do, in
 * sheets too. A phone that was busy delivers all taps and keys of that time at once, and React redraws only after the last
 * one. A tap behind another, or behind a key, would still press the old screen: go back twice, send a second code, or order
 * what was chosen before. So it doesn't count.
 */
export const activityHandlers = {
  onStartShouldSetResponderCapture: () => resetIdleTimer() || isOutdated,
  onTouchEndCapture: awaitRedraw,
  // The on-screen keyboard reports nothing but changed texts.
  onChangeCapture() {
    resetIdleTimer();
    awaitRedraw();
    useTextChangeCount.setState(count => count + 1);
  },
  onKeyDownCapture: resetIdleTimer,
  // Screen readers and external keyboards press without a touch.
  onClickCapture(press: { stopPropagation: () => void }) {
    resetIdleTimer();
    if (isOutdated) press.stopPropagation();
    awaitRedraw();
  },
};
