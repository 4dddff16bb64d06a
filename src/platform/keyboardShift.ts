import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';

/** How far a view at the bottom of the screen has to move to stay on top of the keyboard. Upward is negative. */
export const useKeyboardShift = () => useReanimatedKeyboardAnimation().height;
