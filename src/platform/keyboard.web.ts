import { Keyboard, View } from 'react-native';

// A browser keeps the focused field in sight by itself.
export { Fragment as KeyboardProvider } from 'react';
export { ScrollView as KeyboardAwareScrollView, View as KeyboardAvoidingView } from 'react-native';
export const KeyboardStickyView =
  View as typeof import('react-native-keyboard-controller').KeyboardStickyView;
/** A browser doesn't tell a drag from its own scrolling, which brings the field typed into in sight. */
export const closingKeyboard = { onTouchMove: Keyboard.dismiss };
/** A browser makes the page smaller for it. */
export const keyboardHeight = () => 0;
