import { createContext, useContext, useEffect, useEffectEvent, useId } from 'react';
import { createStore, useStore } from 'zustand';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useSessionState } from '#/core/session/state';
import { useIsScreenFocused } from '#/core/useIsScreenFocused';

interface Windows {
  open?: string;
  /** Modals for which the others make room. The first one goes first. */
  urgent: string[];
}

/**
 * The queue for modals above the app, or above the modal that they are rendered in. Only one shows at a time: an iPhone
 * silently drops a second one.
 */
export const createModalQueue = () => createStore<Windows>(() => ({ urgent: [] }));
const aboveApp = createModalQueue();
export const ModalQueueContext = createContext(aboveApp);

/**
 * Resolves once no modal has been open above the app for a moment. The phone's own dialogs, such as for sharing a file,
 * have to wait for that: an iPhone drops one of two that open at the same time, and can't close a modal below another
 * one.
 */
export const allModalsClosed = () =>
  new Promise<void>(resolve => {
    let cancel = () => {};
    const look = () => {
      cancel();
      if (!aboveApp.getState().open) cancel = after(GLOBAL_TIMEOUT, end);
    };
    const stop = aboveApp.subscribe(look);
    const end = () => {
      stop();
      resolve();
    };
    look();
  });

interface Wish {
  isVisible?: boolean;
  /** As long as this is set, other modals make room for this one. They come back after it. */
  isUrgent?: boolean;
  /** Only for modals of the sign-in itself. All others disappear while the app is locked. */
  showWhileLocked?: boolean;
  /** The modal closes with an animation, and calls `leave` at its end. */
  slidesAway?: boolean;
}

/** Queues a modal: it waits until no other one is open beside it, and while another screen covers its own. */
export function useModalQueue({
  isVisible = false,
  isUrgent = false,
  showWhileLocked = false,
  slidesAway = false,
}: Wish) {
  const id = useId();
  const windows = useContext(ModalQueueContext);
  const isLocked = useSessionState(({ state }) => state === 'locked') && !showWhileLocked;
  const isPossible = useIsScreenFocused() && !isLocked;
  const mayShow = useStore(windows, ({ urgent: [first = id] }) => isPossible && isVisible && first === id);
  const canOpen = useStore(windows, ({ open }) => mayShow && !open);
  const isOpen = useStore(windows, ({ open }) => open === id) && !isLocked;

  const leave = () => {
    if (windows.getState().open === id) windows.setState({ open: undefined });
  };
  useEffect(() => {
    if (!isPossible || !isUrgent) return;
    windows.setState(({ urgent }) => ({ urgent: [...urgent, id] }));
    return () => windows.setState(({ urgent }) => ({ urgent: urgent.filter(other => other !== id) }));
  }, [windows, id, isPossible, isUrgent]);
  useEffect(() => {
    // Another modal may have opened since this one was rendered.
    if (canOpen && !windows.getState().open) windows.setState({ open: id });
  }, [windows, id, canOpen]);
  const goesAtOnce = !slidesAway || isLocked;
  const leaveNow = useEffectEvent(leave);
  useEffect(() => {
    if (!mayShow && goesAtOnce) leaveNow();
  }, [mayShow, goesAtOnce]);
  useEffect(() => () => leaveNow(), []);

  return { isOpen, isShown: isOpen && mayShow, leave };
}
