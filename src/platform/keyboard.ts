import { Keyboard } from 'react-native';
import { KeyboardController } from 'react-native-keyboard-controller';

/** The keyboard's movements, what makes room for it, what scrolls the field typed into above it, what stands on it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

/** For a body that scrolls: dragging it closes the keyboard. */
export const closingKeyboard = { onScrollBeginDrag: Keyboard.dismiss };

export const keyboardHeight = () => KeyboardController.state().height;
