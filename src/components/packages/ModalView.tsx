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
   * Called by a press on the backdrop, or beside the content's controls, and by the phone's Back. Without it only the
   * owner closes the modal.
   */
  dismiss?: () => void;
  /** A press on the content isn't one on the backdrop, and closes nothing. */
  isSolid?: boolean;
  /** Of the box with the content. */
  style?: StyleProp<ViewStyle>;
  /** Of the backdrop, which places that box. */
  containerStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

/** A modal over a package's screens. It waits while another screen, another modal or the app's lock is in front. */
export function ModalView({
  visible,
  children,
  dismiss,
  isSolid = false,
  style,
  containerStyle,
  testId,
}: ModalViewProps) {
  const { isShown } = useModalQueue({ isVisible: visible });
  return (
    isShown && (
      <TopModal onBack={dismiss} style={styles.fill} testID={testId}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          testID="commonModalDismissBtn"
          onPress={dismiss}
          style={[styles.fill, styles.backdrop, containerStyle]}
        >
          {isSolid ? (
            <Pressable accessible={false} tabIndex={-1} style={style}>
              {children}
            </Pressable>
          ) : (
            <View style={style}>{children}</View>
          )}
        </Pressable>
        <DialogName />
        <TapShield />
      </TopModal>
    )
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.8)' },
});
