import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';

/** How far what stands at the screen's lower edge must move to stay on top of the keyboard: upward, so 0 or less. */
export const useKeyboardShift = () => useReanimatedKeyboardAnimation().height;
