import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller';

/** Keyboard handling: its events, room for it, scrolling the focused field above it, and views that stay on top of it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** For a scrolling view: dragging it closes the keyboard. */
export const dismissKeyboardOnScroll = { onScrollBeginDrag: Keyboard.dismiss };

export const keyboardHeight = () => KeyboardController.state().height;

/** The height of the last keyboard. Until one has opened, it is what they take on a small phone. Others have room for more. */
let lastHeight = 290;

// Always, not only while somebody asks: the first keyboard is that of the sign-in.
KeyboardEvents.addListener('keyboardWillShow', ({ height }) => {
  lastHeight = height;
});

const onOpening = (tell: () => void) => {
  const opening = KeyboardEvents.addListener('keyboardWillShow', tell);
  return () => opening.remove();
};

/**
 * Whether the keyboard takes no more than this much of the screen. The answer outlives the keyboard, so that it is
 * known before the next one opens: a view that depends on it mustn't change its mind while the keyboard moves.
 */
export const useKeyboardFits = (room: number) => useSyncExternalStore(onOpening, () => lastHeight <= room);
