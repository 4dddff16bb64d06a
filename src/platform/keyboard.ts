import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';

/** The keyboard's movements, and a scrolling page that keeps the field that is typed into above it. */
export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';

/** How far what stands at the screen's lower edge must move to stay on top of the keyboard: upward, so 0 or less. */
export const useKeyboardShift = () => useReanimatedKeyboardAnimation().height;
