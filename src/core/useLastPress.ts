import { useRef } from 'react';
import { useNavigationType } from './navigation';

/**
 * Guards against a race: of several slow answers, only the one to the last press may open something, and only on the screen
 * where the customer pressed. Call it at the press, and what it gives back after the answer.
 */
export function useLastPress() {
  const navigation = useNavigationType();
  const last = useRef(0);
  return () => {
    last.current += 1;
    const press = last.current;
    return () => press === last.current && navigation.isFocused();
  };
}
