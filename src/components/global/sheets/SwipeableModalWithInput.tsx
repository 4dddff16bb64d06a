import type { ReactNode } from 'react';
import { ScrollableSwipeableModal } from './ScrollableSwipeableModal';

interface SwipeableModalWithInputProps {
  isVisible: boolean;
  /** The phone's Back, a tap outside or a swipe. */
  handleBackButton?: () => void;
  /** Stays above what scrolls. */
  headerElement?: ReactNode;
  children?: ReactNode;
}

/** A sheet that is typed into: it stands on the keyboard, and a tap on a button needn't close that first. */
export const SwipeableModalWithInput = ({
  isVisible,
  handleBackButton,
  headerElement,
  children,
}: SwipeableModalWithInputProps) => (
  <ScrollableSwipeableModal
    isVisible={isVisible}
    onBackdropPress={handleBackButton}
    onSwipeComplete={handleBackButton}
    handleBackButton={handleBackButton}
    swipeDirection="down"
    isPulledByTop
    followsKeyboard
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    header={headerElement}
  >
    {children}
  </ScrollableSwipeableModal>
);
