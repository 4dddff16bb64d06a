import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';

/** The keyboard's movements, a page that makes room for it, and one that scrolls the field typed into above it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

/** How far what stands at the screen's lower edge must move to stay on top of the keyboard: upward, so 0 or less. */
export const useKeyboardShift = () => useReanimatedKeyboardAnimation().height;
