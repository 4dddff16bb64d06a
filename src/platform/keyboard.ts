import { KeyboardController } from 'react-native-keyboard-controller';

/** The keyboard's movements, what makes room for it, what scrolls the field typed into above it, what stands on it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';

export const keyboardHeight = () => KeyboardController.state().height;
