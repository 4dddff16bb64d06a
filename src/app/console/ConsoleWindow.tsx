import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal } from 'react-native';
import { countTouch } from '#/core/session/inactivity';
import { GestureRoot } from '#/platform/GestureRoot';
import { onHardwareBack } from '#/platform/hardwareBack';
import { commonStyles } from './commonStyles';

interface ConsoleWindowProps {
  onClose: () => void;
  /** What lies beneath shows through. */
  transparent?: boolean;
  children: ReactNode;
}

/** A window of the console's over all else. The phone's Back closes it. */
export function ConsoleWindow({ onClose, transparent, children }: ConsoleWindowProps) {
  // In the browser the page's Back reaches the app itself, not the window.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    return onHardwareBack(() => {
      close();
      return true;
    });
  }, []);
  return (
    <Modal
      visible
      transparent={transparent}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <GestureRoot style={commonStyles.fill} onStartShouldSetResponderCapture={countTouch}>
        {children}
      </GestureRoot>
    </Modal>
  );
}
