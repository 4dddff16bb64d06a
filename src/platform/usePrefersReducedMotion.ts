import { useReducedMotion } from 'react-native-reanimated';
import { useScreenReader } from './screenReader';

/** Whether nothing may move by itself: the phone is set to reduced motion, or its screen reader is on. */
export function usePrefersReducedMotion() {
  const isListenedTo = useScreenReader();
  return useReducedMotion() || isListenedTo;
}
