import { Keyboard } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

/** Keyboard handling: its events, room for it, scrolling the focused field above it, and views that stay on top of it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** For a scrolling view: dragging it closes the keyboard. */
export const closingKeyboard = { onScrollBeginDrag: Keyboard.dismiss };

export const keyboardHeight = () => KeyboardController.state().height;
