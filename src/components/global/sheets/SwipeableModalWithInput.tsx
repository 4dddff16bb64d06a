import type { ReactNode } from 'react';
import { ScrollableSwipeableModal } from './ScrollableSwipeableModal';

interface SwipeableModalWithInputProps {
  isVisible: boolean;
  /** Called for the phone's Back button, a tap outside, or a swipe. */
  handleBackButton?: () => void;
  /** Fixed above the scrolling content. */
  headerElement?: ReactNode;
  children?: ReactNode;
}

/**
 * A sheet with text fields. It moves up with the keyboard, and its buttons react to the first tap while that is open.
 */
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
    isDraggedByTop
    followsKeyboard
    showsVerticalScrollIndicator={false}
    header={headerElement}
  >
    {children}
  </ScrollableSwipeableModal>
);
