import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Modal, type StyleProp, type ViewStyle } from 'react-native';
import { countDeed } from '#/core/session/inactivity';
import { GestureRoot } from '#/platform/GestureRoot';
import { onHardwareBack } from '#/platform/hardwareBack';
import { createWindows, WindowsContext } from './useWindow';

interface TopWindowProps {
  /** The phone's Back. The window stays unless its owner hides it. */
  onBack?: () => void;
  /** The gesture by which a screen reader leaves a window; the same as Back by default. */
  onEscape?: () => void;
  /** It is on its way out: Back is for what lies beneath. */
  isLeaving?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
}

/** A window over all else. `useWindow` tells when there is room for it; what is rendered inside opens over it. */
export function TopWindow({
  onBack,
  onEscape = onBack,
  isLeaving = false,
  style,
  children,
  testID,
}: TopWindowProps) {
  const [windows] = useState(createWindows);
  const back = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  // In the browser the page's Back reaches the app itself, not the window.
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
        // A browser tells the app's root of keys in a window, but not of touches.
        onStartShouldSetResponderCapture={countDeed}
        onAccessibilityEscape={isLeaving ? undefined : onEscape}
      >
        <WindowsContext value={windows}>{children}</WindowsContext>
      </GestureRoot>
    </Modal>
  );
}
