import { useReducedMotion } from 'react-native-reanimated';
import { useScreenReader } from './screenReader';

/** Whether nothing may turn by itself: the phone is asked for less motion, or reads its screen out. */
export function useIsStill() {
  const isListenedTo = useScreenReader();
  return useReducedMotion() || isListenedTo;
}
