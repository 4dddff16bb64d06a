import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DialogName } from '#/platform/DialogName';
import { TapShield } from '../global/TapShield';
import { TopModal } from '../modals/TopModal';
import { useModalQueue } from '../modals/useModalQueue';

export interface ModalViewProps {
  visible?: boolean;
  children?: ReactNode;
  /**
   * Called for a press on the backdrop or next to the content's controls, and for the phone's Back button. Without it,
   * only the caller closes the modal.
   */
  dismiss?: () => void;
  /** A press on the content doesn't close the modal. */
  ignoresContentPress?: boolean;
  /** The style of the box with the content. */
  style?: StyleProp<ViewStyle>;
  /** The style of the backdrop, which positions that box. */
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A modal over a package's screens. It waits while another screen, another modal or the app's lock is in front. */
export function ModalView({
  visible,
  children,
  dismiss,
  ignoresContentPress = false,
  style,
  containerStyle,
  testId,
}: ModalViewProps) {
  const { isOpen, isShown } = useModalQueue({ isVisible: visible, closesSlowly: true });
  return (
    isOpen && (
      <TopModal onBack={dismiss} isClosing={!isShown} style={styles.fill} testID={testId}>
        {isShown && (
          <>
            <Pressable
              accessible={false}
              tabIndex={-1}
              testID="commonModalDismissBtn"
              onPress={dismiss}
              style={[styles.fill, styles.backdrop, containerStyle]}
            >
              {ignoresContentPress ? (
                <Pressable accessible={false} tabIndex={-1} style={style}>
                  {children}
                </Pressable>
              ) : (
                <View style={style}>{children}</View>
              )}
            </Pressable>
            <DialogName />
            <TapShield />
          </>
        )}
      </TopModal>
    )
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.8)' },
});
