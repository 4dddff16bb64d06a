import { useRef } from 'react';
import { useNavigationType, useOnNavigationFocus } from './navigation';

/**
 * Guards against a race: during a call, the customer may follow a link and come back. Call the returned function before
 * the call. It returns another one, which tells afterwards whether the customer has been on this screen all the time.
 */
export function useSameVisitCheck() {
  const navigation = useNavigationType();
  const turns = useRef(0);
  useOnNavigationFocus(() => () => {
    turns.current += 1;
  });
  return () => {
    turns.current += 1;
    const turn = turns.current;
    return () => turn === turns.current && navigation.isFocused();
  };
}
