import { useState } from 'react';
import { useOnNavigationFocus } from './navigation';

/**
 * For the way on after a change: a link may have led the customer elsewhere while the bank answered. The returned
 * function runs something as soon as this screen is in front, or never if it has been closed.
 */
export function useWhenInFront() {
  const [waiting, setWaiting] = useState<{ run: () => void }>();
  useOnNavigationFocus(() => {
    if (!waiting) return;
    setWaiting(undefined);
    waiting.run();
  }, waiting);
  return (run: () => void) => setWaiting({ run });
}
