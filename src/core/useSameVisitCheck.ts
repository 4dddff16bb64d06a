import { useRef } from 'react';
import { useNavigationType, useOnNavigationFocus } from './navigation';

/**
 * Guards against a race: what a slow answer leads to may not be wanted any more. Call it before the call; what it gives back tells
 * afterwards whether the customer has stayed with it. They haven't if they have begun something else by this guard, or have been
 * away: a link may lead away during a call, and Back returns at once.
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
