import { useRef } from 'react';
import { useNavigationType, useOnNavigationFocus } from './navigation';

/**
 * For the way on after a change: a link may have led the customer elsewhere while the bank answered. The returned
 * function runs something at once if this screen is in front, otherwise on the return to it. If the screen has been
 * closed, it never runs. `elsewhere` runs at once if the screen isn't in front, to tell the customer where they are.
 */
export function useWhenInFront() {
  const navigation = useNavigationType();
  const waiting = useRef<() => void>(undefined);
  useOnNavigationFocus(() => {
    const run = waiting.current;
    waiting.current = undefined;
    run?.();
  });
  return (run: () => void, elsewhere?: () => void) => {
    // Not in an effect: the form would be rendered once more before that, ready for a second press.
    if (navigation.isFocused()) {
      run();
    } else {
      waiting.current = run;
      elsewhere?.();
    }
  };
}
