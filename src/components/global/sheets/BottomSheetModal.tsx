import { type ReactNode, useRef } from 'react';
import { useAddCrashlyticsBreadCrumbForModal } from '#/core/crash';
import { Sheet } from './Sheet';
import { SheetBox, SheetHandle } from './SheetBox';

interface BottomSheetModalProps {
  visible?: boolean;
  /** The height at which the sheet rests, as a share of the screen: ["90%"]. */
  snapPoints: string[];
  children?: ReactNode;
  isVisibileModalOverlyTitle?: boolean;
  /** Called however the sheet was closed; the owner then sets `visible` to false. */
  onDismiss?: () => void;
}

/** A tall sheet for lists. Pulling down its upper end, its backdrop and Back close it. */
export function BottomSheetModal({
  visible = false,
  snapPoints: [height],
  children,
  isVisibileModalOverlyTitle,
  onDismiss,
}: BottomSheetModalProps) {
  useAddCrashlyticsBreadCrumbForModal(children, visible);

  // The owner hears of each closing once, whoever closed the sheet.
  const isTold = useRef(false);
  const dismiss = () => {
    isTold.current = true;
    onDismiss?.();
  };
  const forget = () => {
    if (!isTold.current) onDismiss?.();
    isTold.current = false;
  };
  return (
    <Sheet
      isVisible={visible}
      swipeDirection="down"
      isPulledByTop
      onSwipeComplete={dismiss}
      onBackdropPress={dismiss}
      onBack={dismiss}
      onModalHide={forget}
    >
      <SheetHandle lift={isVisibileModalOverlyTitle ? 10 : 8} />
      <SheetBox
        accessibilityLabel="bottom-sheet"
        fullWidth
        topPaddingNone
        {...{ isVisibileModalOverlyTitle, height }}
      >
        {children}
      </SheetBox>
    </Sheet>
  );
}
