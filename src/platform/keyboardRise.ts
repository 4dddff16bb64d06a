import type { FocusEvent, LayoutChangeEvent } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardShift } from './keyboardShift';
import { useWindowSize } from './window';

/** The space left free above the focused field: for its label, and for a toast that says where the code was sent. */
const SPACE_ABOVE = 40;

/**
 * Moves a sheet up with the keyboard. A sheet that is too tall for the room above the keyboard stops before the focused
 * field leaves the screen. `rise` is for the sheet's transform, the handlers are for the view that it moves.
 */
export function useKeyboardRise() {
  const keyboard = useKeyboardShift();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowSize();
  const sheetHeight = useSharedValue(0);
  /**
   * Measured from the sheet's upper edge, so that it doesn't depend on how far the sheet has risen. An iPhone's
   * keyboard opens before this is known. Until then nothing limits the sheet, since most sheets fit.
   */
  const fieldTop = useSharedValue(Number.POSITIVE_INFINITY);
  const rise = useDerivedValue(() => {
    const spaceAbove = height - sheetHeight.value + fieldTop.value - top - SPACE_ABOVE;
    return Math.max(keyboard.value, Math.min(0, -spaceAbove));
  });
  return {
    rise,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      sheetHeight.value = nativeEvent.layout.height;
    },
    onFocus: ({ target, currentTarget }: FocusEvent) => {
      if (typeof target !== 'object' || typeof currentTarget !== 'object') return;
      // In a browser, some focusable elements can't be measured.
      target.measureLayout?.(currentTarget, (_left, fromTop) => {
        fieldTop.value = fromTop;
      });
    },
  };
}
