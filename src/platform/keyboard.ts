/** The keyboard's movements, a page that makes room for it, and one that scrolls the field typed into above it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
