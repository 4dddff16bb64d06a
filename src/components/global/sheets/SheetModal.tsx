import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { after } from '#/core/clock';
import { useOnMount } from '#/core/hooks/useOnMount';
import { DialogName } from '#/platform/DialogName';
import { GestureRoot } from '#/platform/GestureRoot';
import { useKeyboardRise } from '#/platform/keyboardRise';
import { ListBoundary } from '#/platform/ListBoundary';
import { isScreenReaderOn } from '#/platform/screenReader';
import { TopModal } from '../../modals/TopModal';
import { NO_BODY, ScrollBodyContext } from '../layout/ScrollIntoView';
import { AppToast } from '../notices/AppToast';
import { TapShield } from '../TapShield';
import { colors } from '../theme/colors';

/** Takes less time than the sheet's modal stays open. */
const SLIDE = { duration: 220, easing: Easing.out(Easing.cubic) };
/** The distance or the speed from which a drag closes the sheet. */
const CLOSE_DISTANCE = 100;
const CLOSE_SPEED = 900;
/** The height of the sheet's upper part, which can be dragged while the rest scrolls. */
const DRAG_AREA_HEIGHT = 72;

export interface SheetModalProps {
  shown: boolean;
  /** The phone's Back button. The sheet stays open unless the caller hides it. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  onBackdropPress?: () => void;
  onSwipeComplete?: () => void;
  /** The direction in which the sheet can be swiped. None by default. */
  swipeDirection?: 'down' | null;
  /** For sheets with a list: only the upper part can be dragged, so that the list can scroll. */
  isDraggedByTop?: boolean;
  /** The sheet moves up with the keyboard. */
  followsKeyboard?: boolean;
  /** Called once the sheet has fully opened. A good moment to open the keyboard. */
  onModalShow?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  hasBackdrop?: boolean;
}

/** An open sheet: the modal above the app, and the animations in it. */
export function SheetModal({ onBack, style, ...panelProps }: SheetModalProps) {
  const { top } = useSafeAreaInsets();
  const { shown, onBackdropPress, swipeDirection, onSwipeComplete } = panelProps;
  // A screen reader needs a way to close the sheet, even without buttons.
  const close = onBackdropPress ?? (swipeDirection === 'down' ? onSwipeComplete : undefined);
  const closeForScreenReader = async () => {
    if (await isScreenReaderOn()) close?.();
  };
  return (
    <TopModal
      onBack={onBack ?? closeForScreenReader}
      onEscape={close}
      isClosing={!shown}
      // While the sheet slides away, a second tap must not press its buttons again.
      style={[styles.frame, { paddingTop: top }, !shown && styles.closing, style]}
    >
      <ListBoundary>
        <ScrollBodyContext value={NO_BODY}>
          <SlidingPanel {...panelProps} />
        </ScrollBodyContext>
      </ListBoundary>
      <DialogName />
      {/* The modal covers the app's own toasts. Once the sheet is closing, toasts belong to the screen behind it. */}
      {shown && <AppToast />}
    </TopModal>
  );
}

/** The backdrop, and the panel that slides over it. */
function SlidingPanel({
  shown,
  children,
  onBackdropPress,
  onSwipeComplete,
  swipeDirection,
  isDraggedByTop,
  followsKeyboard = false,
  onModalShow,
  backdropColor = colors.blurBlackOpacity,
  backdropOpacity = 0.5,
  hasBackdrop = true,
}: Omit<SheetModalProps, 'onBack' | 'style'>) {
  const { rise, ...measureProps } = useKeyboardRise();
  // 0: in its place; 1: below the screen.
  const hiddenFraction = useSharedValue(1);
  const dragOffset = useSharedValue(0);

  const handleShown = useEffectEvent(() => onModalShow?.());
  useEffect(() => {
    hiddenFraction.value = withTiming(shown ? 0 : 1, SLIDE, finished => {
      if (finished && shown) scheduleOnRN(handleShown);
    });
  }, [shown]);

  const drag = Gesture.Pan()
    .enabled(shown && swipeDirection === 'down')
    .hitSlop(isDraggedByTop ? { top: 0, height: DRAG_AREA_HEIGHT } : 0)
    .activeOffsetY(12)
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => {
      dragOffset.value = Math.max(0, translationY);
    })
    .onEnd(({ translationY, velocityY }) => {
      const isClosed = translationY > CLOSE_DISTANCE || velocityY > CLOSE_SPEED;
      if (isClosed && onSwipeComplete) scheduleOnRN(onSwipeComplete);
      // The caller needs a moment to hide the sheet. If it doesn't, the sheet slides back.
      dragOffset.value = withDelay(isClosed ? 100 : 0, withTiming(0, SLIDE));
    });

  const backdropStyle = useAnimatedStyle(() => ({
    opacity: interpolate(hiddenFraction.value, [0, 1], [backdropOpacity, 0]),
  }));
  const panelStyle = useAnimatedStyle(() => ({
    transform: [
      { translateY: `${hiddenFraction.value * 100}%` },
      { translateY: dragOffset.value + (followsKeyboard ? rise.value : 0) },
    ],
  }));

  return (
    <>
      {hasBackdrop && (
        <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor }, backdropStyle]}>
          <Pressable style={styles.fill} onPress={onBackdropPress} accessible={false} tabIndex={-1} />
        </Animated.View>
      )}
      <GestureDetector gesture={drag}>
        <Animated.View {...measureProps} style={[styles.panel, panelStyle]}>
          {children}
        </Animated.View>
      </GestureDetector>
      <TapShield />
    </>
  );
}

/** The animations of an invisible sheet. */
export function HiddenSheet({ onClosed }: { onClosed: () => void }) {
  useOnMount(() => after(SLIDE.duration, onClosed));
  return (
    <GestureRoot style={styles.hidden}>
      <SlidingPanel shown={false} />
    </GestureRoot>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end' },
  closing: { pointerEvents: 'none' },
  fill: { flex: 1 },
  // Lets a sheet that is too tall shrink, so that its scrolling part can work.
  panel: { width: '100%', flexShrink: 1 },
  hidden: { display: 'none' },
});
