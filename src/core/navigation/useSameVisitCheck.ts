import { useRef } from 'react';
import { useNavigationType, useOnNavigationFocus } from './navigation';

/**
 * Guards against a race: the customer may no longer want what a slow answer leads to. Call the returned function before
 * the request. It returns another one, which tells afterwards whether the answer is still wanted. It isn't if the
 * customer has left this screen meanwhile, even if they are back, or if a later request has used the same check.
 */
export function useSameVisitCheck() {
  const navigation = useNavigationType();
  const changes = useRef(0);
  useOnNavigationFocus(() => () => {
    changes.current += 1;
  });
  return () => {
    changes.current += 1;
    const before = changes.current;
    return () => before === changes.current && navigation.isFocused();
  };
}
