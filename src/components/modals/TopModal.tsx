import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type StyleProp, type ViewStyle } from 'react-native';
import { resetIdleTimer } from '#/core/session/inactivity';
import { FocusReturn } from '#/platform/FocusReturn';
import { GestureRoot } from '#/platform/GestureRoot';
import { onHardwareBack } from '#/platform/hardwareBack';
import { createModalQueue, ModalQueueContext } from './useModalQueue';

interface TopWindowProps {
  /** The phone's Back. The window stays open unless the caller hides it. */
  onBack?: () => void;
  /** A screen reader's gesture to close the window. By default it does the same as Back. */
  onEscape?: () => void;
  /** The window is closing. Back is for what is below it. */
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

/** A window above the whole app. `useModalQueue` tells when it may show. Windows rendered inside it open above it. */
export function TopModal({
  onBack,
  onEscape = onBack,
  isLeaving = false,
  style,
  children,
  testID,
}: TopWindowProps) {
  const [windows] = useState(createModalQueue);
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  // In the browser, Back is an event of the page, not of the window.
  useEffect(() => (isLeaving ? undefined : onHardwareBack(() => back())), [isLeaving]);
  return (
    <Modal
      transparent
      visible
      animationType="none"
      statusBarTranslucent
      onRequestClose={isLeaving ? undefined : onBack}
      testID={testID}
    >
      <GestureRoot
        style={style}
        // In a browser, key presses in a window also reach the app's root, but touches don't.
        onStartShouldSetResponderCapture={resetIdleTimer}
        onAccessibilityEscape={isLeaving ? undefined : onEscape}
      >
        <FocusReturn />
        <ModalQueueContext value={windows}>{children}</ModalQueueContext>
      </GestureRoot>
    </Modal>
  );
}
