/** The keyboard's movements, what makes room for it, what scrolls the field typed into above it, what stands on it. */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider,
  KeyboardStickyView,
} from 'react-native-keyboard-controller';
