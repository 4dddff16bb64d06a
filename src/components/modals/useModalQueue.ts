import { createContext, useContext, useEffect, useEffectEvent, useId } from 'react';
import { createStore, useStore } from 'zustand';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useIsScreenFocused } from '#/core/navigation/useIsScreenFocused';
import { useSessionState } from '#/core/session/state';
import { DOUBLE_TAP } from '../global/TapShield';

/** Stands for a modal that has closed. An iPhone takes a few frames for that, and drops one that opens meanwhile. */
const CLOSING = 'closing';
const CLOSING_TIME = 50;

interface ModalQueue {
  open?: string;
  /** Modals that hide all others. The first one shows first. */
  urgent: string[];
}

/**
 * The queue for modals above the app, or above the modal that they are rendered in. Only one shows at a time: an iPhone
 * silently drops a second one.
 */
export const createModalQueue = () => createStore<ModalQueue>(() => ({ urgent: [] }));
const aboveApp = createModalQueue();
export const ModalQueueContext = createContext(aboveApp);

export const isModalOpen = () => Boolean(aboveApp.getState().open);

/**
 * Resolves once no modal has been open above the app for a moment. The phone's own dialogs, such as for sharing a file,
 * have to wait for that: an iPhone drops one of two that open at the same time, and can't close a modal below another
 * one.
 */
export const allModalsClosed = () =>
  new Promise<void>(resolve => {
    let cancel = () => {};
    const check = () => {
      cancel();
      if (!isModalOpen()) cancel = after(GLOBAL_TIMEOUT, finish);
    };
    const unsubscribe = aboveApp.subscribe(check);
    const finish = () => {
      unsubscribe();
      resolve();
    };
    check();
  });

interface ModalRequest {
  isVisible?: boolean;
  /** Hides the other modals for as long as it is true, whether this one shows or not. */
  isUrgent?: boolean;
  /** Only for modals of the sign-in itself. All others disappear while the app is locked. */
  showWhileLocked?: boolean;
  /**
   * The modal stays open for a moment after it has disappeared, or while it does. Otherwise the second tap of a double
   * tap would press what was below it, such as the button that orders.
   */
  closesSlowly?: boolean;
}

/** Queues a modal: it waits until no other one is open beside it, and while another screen covers its own. */
export function useModalQueue({
  isVisible = false,
  isUrgent = false,
  showWhileLocked = false,
  closesSlowly = false,
}: ModalRequest) {
  const id = useId();
  const queue = useContext(ModalQueueContext);
  const isLocked = useSessionState(({ state }) => state === 'locked') && !showWhileLocked;
  const isPossible = useIsScreenFocused() && !isLocked;
  const mayShow = useStore(queue, ({ urgent: [first = id] }) => isPossible && isVisible && first === id);
  const canOpen = useStore(queue, ({ open }) => mayShow && !open);
  const isOpen = useStore(queue, ({ open }) => open === id) && !isLocked;

  const leaveQueue = () => {
    if (queue.getState().open !== id) return;
    queue.setState({ open: CLOSING });
    after(CLOSING_TIME, () => queue.setState({ open: undefined }));
  };
  useEffect(() => {
    if (!isPossible || !isUrgent) return;
    queue.setState(({ urgent }) => ({ urgent: [...urgent, id] }));
    return () => queue.setState(({ urgent }) => ({ urgent: urgent.filter(other => other !== id) }));
  }, [queue, id, isPossible, isUrgent]);
  useEffect(() => {
    // Another modal may have opened since this one was rendered.
    if (canOpen && !queue.getState().open) queue.setState({ open: id });
  }, [queue, id, canOpen]);
  const closesAtOnce = !closesSlowly || isLocked;
  const leaveAtOnce = useEffectEvent(leaveQueue);
  useEffect(() => {
    if (!mayShow && closesAtOnce) leaveAtOnce();
  }, [mayShow, closesAtOnce]);
  const isClosing = isOpen && !mayShow && closesSlowly;
  useOnChange(isClosing, () => (isClosing ? after(DOUBLE_TAP, leaveQueue) : undefined));
  useEffect(() => () => leaveAtOnce(), []);

  return { isOpen, isShown: isOpen && mayShow };
}
