import { useEffect, useEffectEvent } from 'react';
import { useWindow } from '../../windows/useWindow';
import { fetched } from '../fetched';
import type { WindowProps } from './SheetWindow';

/** What moves a sheet is much code: the start does without. */
const SheetWindow = fetched(async () => (await import('./SheetWindow')).SheetWindow, null);

export interface SheetProps extends Omit<WindowProps, 'shown' | 'onGone'> {
  isVisible?: boolean;
  /** Runs once the sheet has gone. */
  onModalHide?: () => void;
  /** Only for what the way back in itself shows. Every other sheet goes while the app is locked. */
  showWhileLocked?: boolean;
  /** Another sheet goes for this one, and comes back after it. */
  isUrgent?: boolean;
}

/**
 * What every sheet of the app stands on: it slides up over a dimmed backdrop, follows the finger, and reports
 * taps and swipes. It never hides by itself; the owner does that through `isVisible`. It waits while another screen covers
 * its own, and while another sheet is open: one that opens over another is rendered inside it.
 */
export function Sheet({ isVisible = false, showWhileLocked, isUrgent, onModalHide, ...sheet }: SheetProps) {
  const { isOpen, isShown, leave } = useWindow({ isVisible, showWhileLocked, isUrgent, slidesAway: true });
  const tellHidden = useEffectEvent(() => {
    if (!isVisible) onModalHide?.();
  });
  useEffect(() => (isOpen ? () => tellHidden() : undefined), [isOpen]);
  return isOpen && <SheetWindow {...sheet} shown={isShown} onGone={leave} />;
}
