import { useReducedMotion } from 'react-native-reanimated';
import { useScreenReader } from './screenReader';

/**
 * Whether a carousel or a moving text has to stand still: the phone is set to reduced motion, or its screen reader is
 * on, which would lose what moves away. Transitions and animated pictures don't matter to a screen reader, so they use
 * the library's `useReducedMotion`.
 */
export function useIsAutoplayDisabled() {
  const isScreenReaderOn = useScreenReader();
  return useReducedMotion() || isScreenReaderOn;
}
