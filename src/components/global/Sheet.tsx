import { type ReactNode, useEffect, useState } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  interpolate,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSessionState } from '#/core/session/state';
import { onHardwareBack } from '#/platform/hardwareBack';
import { AppToast } from './AppToast';
import { deviceHeight } from './theme/scale';

const SLIDE = { duration: 220, easing: Easing.out(Easing.cubic) };
/** A pull this far, or this fast, closes the sheet. */
const FAR_ENOUGH = 100;
const FAST_ENOUGH = 900;

export type SwipeDirection = 'up' | 'down' | 'left' | 'right';

export interface SheetProps {
  isVisible?: boolean;
  children?: ReactNode;
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
  /** The ways in which the sheet can be swiped; none by default. */
  swipeDirection?: SwipeDirection | SwipeDirection[] | null;
  /** The phone's Back. The sheet stays unless its owner hides it. */
  onBack?: () => void;
  /** Runs once the sheet has arrived: the moment to open the keyboard. */
  onModalShow?: () => void;
  /** Runs once the sheet has gone. */
  onModalHide?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  hasBackdrop?: boolean;
  /** Only for what the way back in itself shows. Every other sheet goes while the app is locked. */
  showWhileLocked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * What every sheet of the app stands on: it slides up over a dimmed backdrop, follows the finger, and reports
 * taps and swipes. It never hides by itself; the owner does that through `isVisible`.
 */
export function Sheet({ isVisible = false, showWhileLocked, onModalHide, ...frame }: SheetProps) {
  const locked = useSessionState(({ state }) => state === 'locked') && !showWhileLocked;
  const shown = isVisible && !locked;
  const [mounted, setMounted] = useState(shown);
  if (shown && !mounted) setMounted(true);

  if (!mounted || locked) return null;
  const leave = () => {
    setMounted(false);
    onModalHide?.();
  };
  return <SheetFrame {...frame} shown={shown} onGone={leave} />;
}

type FrameProps = Omit<SheetProps, 'isVisible' | 'showWhileLocked' | 'onModalHide'> & {
  shown: boolean;
  onGone: () => void;
};

function SheetFrame({
  shown,
  onGone,
  children,
  onBackdropPress,
  onSwipeComplete,
  swipeDirection,
  onBack,
  onModalShow,
  backdropColor = '#000',
  backdropOpacity = 0.6,
  hasBackdrop = true,
  style,
}: FrameProps) {
  // 0: in its place; 1: below the screen.
  const away = useSharedValue(1);
  const pulled = useSharedValue(0);

  useEffect(() => {
    away.value = withTiming(shown ? 0 : 1, SLIDE, finished => {
      if (!finished) return;
      if (shown) onModalShow && runOnJS(onModalShow)();
      else runOnJS(onGone)();
    });
  }, [shown]);

  // In the browser the page's Back reaches the app itself, not the sheet's window.
  useEffect(
    () =>
      onHardwareBack(() => {
        onBack?.();
        return true;
      }),
    [onBack],
  );

  const canSwipeDown = [swipeDirection].flat().includes('down');
  const pull = Gesture.Pan()
    .enabled(canSwipeDown)
    .activeOffsetY(12)
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => {
      pulled.value = Math.max(0, translationY);
    })
    .onEnd(({ translationY, velocityY }) => {
      if ((translationY > FAR_ENOUGH || velocityY > FAST_ENOUGH) && onSwipeComplete)
        runOnJS(onSwipeComplete)();
      pulled.value = withTiming(0, SLIDE);
    });

  const backdrop = useAnimatedStyle(() => ({
    opacity: interpolate(away.value, [0, 1], [backdropOpacity, 0]),
  }));
  const panel = useAnimatedStyle(() => ({
    transform: [{ translateY: away.value * deviceHeight + pulled.value }],
  }));

  return (
    <Modal transparent visible animationType="none" statusBarTranslucent onRequestClose={() => onBack?.()}>
      <GestureHandlerRootView style={[styles.frame, style]}>
        {hasBackdrop && (
          <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdrop]}>
            <Pressable style={styles.fill} onPress={onBackdropPress} accessible={false} />
          </Animated.View>
        )}
        <GestureDetector gesture={pull}>
          <Animated.View style={[styles.panel, panel]}>{children}</Animated.View>
        </GestureDetector>
        {/* The app's own toasts lie under a sheet's window. */}
        <AppToast />
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end' },
  fill: { flex: 1 },
  panel: { width: '100%', maxHeight: '100%' },
});
