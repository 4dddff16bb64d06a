import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { countTouch } from '#/core/session/inactivity';
import { useSessionState } from '#/core/session/state';
import { useIsInFront } from '#/core/useIsInFront';
import { GestureRoot } from '#/platform/GestureRoot';
import { onHardwareBack } from '#/platform/hardwareBack';

export interface ModalViewProps {
  visible?: boolean;
  children?: ReactNode;
  /** A press beside the controls, and the phone's Back. Without it only the owner closes the layer. */
  dismiss?: () => void;
  /** Of the box with the content. */
  style?: StyleProp<ViewStyle>;
  /** Of the backdrop, which places that box. */
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A layer over a package's screens. It goes while another screen, or the app's lock, covers its own. */
export function ModalView({ visible = false, ...layer }: ModalViewProps) {
  const isLocked = useSessionState(({ state }) => state === 'locked');
  return useIsInFront() && visible && !isLocked ? <Layer {...layer} /> : null;
}

function Layer({ children, dismiss, style, containerStyle, testId }: Omit<ModalViewProps, 'visible'>) {
  const back = useEffectEvent(() => {
    dismiss?.();
    return true;
  });
  // In the browser the page's Back reaches the app itself, not the layer's window.
  useEffect(() => onHardwareBack(() => back()), []);
  return (
    <Modal transparent visible statusBarTranslucent onRequestClose={dismiss} testID={testId}>
      <GestureRoot style={styles.fill} onStartShouldSetResponderCapture={countTouch}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="commonModalDismissBtn"
          onPress={dismiss}
          style={[styles.fill, styles.backdrop, containerStyle]}
        >
          <View style={style}>{children}</View>
        </Pressable>
      </GestureRoot>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.8)' },
});
