import { type ReactNode, useRef } from 'react';
import { useAddCrashlyticsBreadCrumbForModal } from '#/core/analytics/crash';
import { Sheet } from './Sheet';
import { SheetBox, SheetHandle } from './SheetBox';

interface BottomSheetModalProps {
  visible?: boolean;
  /** The sheet's height, as a percentage of the screen: ["90%"]. */
  snapPoints: string[];
  children?: ReactNode;
  isVisibileModalOverlyTitle?: boolean;
  /** For a form: a tap on the backdrop doesn't close the sheet, and with it lose what was typed. */
  isForm?: boolean;
  /** Called whenever the sheet has closed. The caller then has to set `visible` to false. */
  onDismiss?: () => void;
}

/** A tall sheet for lists. It closes when the customer drags its top down, taps the backdrop, or presses Back. */
export function BottomSheetModal({
  visible = false,
  snapPoints: [height],
  children,
  isVisibileModalOverlyTitle,
  isForm = false,
  onDismiss,
}: BottomSheetModalProps) {
  useAddCrashlyticsBreadCrumbForModal(children, visible);

  // Reports each closing only once, however the sheet was closed.
  const isReported = useRef(false);
  const dismiss = () => {
    isReported.current = true;
    onDismiss?.();
  };
  const handleHidden = () => {
    if (!isReported.current) onDismiss?.();
    isReported.current = false;
  };
  return (
    <Sheet
      isVisible={visible}
      swipeDirection="down"
      isDraggedByTop
      onSwipeComplete={dismiss}
      onBackdropPress={isForm ? undefined : dismiss}
      onBack={dismiss}
      onModalHide={handleHidden}
    >
      <SheetHandle marginBottom={isVisibileModalOverlyTitle ? 10 : 8} />
      <SheetBox
        accessibilityLabel="bottom-sheet"
        fullWidth
        topPaddingNone
        isVisibileModalOverlyTitle={isVisibileModalOverlyTitle}
        height={height}
      >
        {children}
      </SheetBox>
    </Sheet>
  );
}
