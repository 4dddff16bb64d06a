import { useEffect, useEffectEvent } from 'react';
import { useModalQueue } from '../../modals/useModalQueue';
import { lazyComponent } from '../lazyComponent';
import type { SheetModalProps } from './SheetModal';

/** Loads the sheet's code when it is first needed: its animations are large, and the start can do without them. */
const SheetModal = lazyComponent(async () => (await import('./SheetModal')).SheetModal, null);

export interface SheetProps extends Omit<SheetModalProps, 'shown'> {
  isVisible?: boolean;
  /** Called once the sheet has disappeared. */
  onModalHide?: () => void;
  /** Only for sheets of the sign-in itself. All others disappear while the app is locked. */
  showWhileLocked?: boolean;
  /** Hides the other sheets for as long as it is true, whether this one shows or not. */
  isUrgent?: boolean;
}

/**
 * The base of every sheet: it slides up over a dimmed backdrop, follows the finger, and reports taps and swipes. It
 * never hides by itself: the caller does that with `isVisible`.
 *
 * Only one sheet shows at a time, and only while its screen is in front; the others wait. A sheet that opens over
 * another one must be rendered inside it.
 */
export function Sheet({ isVisible = false, showWhileLocked, isUrgent, onModalHide, ...sheet }: SheetProps) {
  const { isOpen, isShown } = useModalQueue({ isVisible, showWhileLocked, isUrgent, closesSlowly: true });
  const notifyHidden = useEffectEvent(() => {
    if (!isVisible) onModalHide?.();
  });
  useEffect(() => (isOpen ? () => notifyHidden() : undefined), [isOpen]);
  return isOpen && <SheetModal {...sheet} shown={isShown} />;
}
