import type { ReactNode } from 'react';
import { useAddCrashlyticsBreadCrumbForModal } from '#/core/crash';
import { Sheet } from './Sheet';
import { SheetBox, SheetHandle } from './SwipeableModal';
import { getScreenHeight } from './theme/scale';

interface BottomSheetModalProps {
  visible?: boolean;
  /** The height at which the sheet rests, as a share of the screen: ["90%"]. */
  snapPoints: string[];
  children?: ReactNode;
  isVisibileModalOverlyTitle?: boolean;
  /** Called however the sheet was closed; the owner then sets `visible` to false. */
  onDismiss?: () => void;
}

/** A tall sheet for lists. Pulling it down, its backdrop and Back close it. */
export function BottomSheetModal({
  visible = false,
  snapPoints,
  children,
  isVisibileModalOverlyTitle,
  onDismiss,
}: BottomSheetModalProps) {
  useAddCrashlyticsBreadCrumbForModal(children, visible);
  return (
    <Sheet
      isVisible={visible}
      swipeDirection="down"
      onSwipeComplete={onDismiss}
      onBackdropPress={onDismiss}
      onBack={onDismiss}
    >
      <SheetHandle lift={isVisibileModalOverlyTitle ? 10 : 8} />
      <SheetBox
        fullWidth
        topPaddingNone
        isVisibileModalOverlyTitle={isVisibileModalOverlyTitle}
        height={getScreenHeight(Number.parseFloat(snapPoints[0]))}
      >
        {children}
      </SheetBox>
    </Sheet>
  );
}
