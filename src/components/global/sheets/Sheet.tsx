import { useEffect, useState } from 'react';
import { useSessionState } from '#/core/session/state';
import { useIsInFront } from '#/core/useIsInFront';
import { fetched } from '../fetched';
import { useLeaving } from './leavingSheets';
import type { WindowProps } from './SheetWindow';

/** What moves a sheet is much code: the start does without. */
const SheetWindow = fetched(async () => (await import('./SheetWindow')).SheetWindow, null);

export interface SheetProps extends Omit<WindowProps, 'shown' | 'onGone'> {
  isVisible?: boolean;
  /** Runs once the sheet has gone. */
  onModalHide?: () => void;
  /** Only for what the way back in itself shows. Every other sheet goes while the app is locked. */
  showWhileLocked?: boolean;
}

/**
 * What every sheet of the app stands on: it slides up over a dimmed backdrop, follows the finger, and reports
 * taps and swipes. It never hides by itself; the owner does that through `isVisible`. While another screen covers its
 * own, it waits.
 */
export function Sheet({ isVisible = false, showWhileLocked, onModalHide, ...sheet }: SheetProps) {
  const locked = useSessionState(({ state }) => state === 'locked') && !showWhileLocked;
  const isInFront = useIsInFront();
  const shown = isVisible && !locked && isInFront;
  const [isOpen, setIsOpen] = useState(false);
  const hasToWait = useLeaving(({ count }) => shown && !isOpen && count > 0);

  useEffect(() => {
    // Another sheet may have begun to leave since this one was drawn.
    if (shown && useLeaving.getState().count === 0) setIsOpen(true);
  }, [shown, hasToWait]);

  if (!isOpen || locked) return null;
  const close = () => {
    setIsOpen(false);
    if (!isVisible) onModalHide?.();
  };
  return <SheetWindow {...sheet} shown={shown} onGone={close} />;
}
