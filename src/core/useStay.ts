import { useRef } from 'react';
import { useNavigationType, useOnNavigationFocus } from './navigation';

/**
 * Guards against a race: a link may lead away during a call, and Back returns at once. Call it before the call; what it gives
 * back tells afterwards whether the customer has been on this screen all the time.
 */
export function useStay() {
  const navigation = useNavigationType();
  const departures = useRef(0);
  useOnNavigationFocus(() => () => {
    departures.current += 1;
  });
  return () => {
    const before = departures.current;
    return () => departures.current === before && navigation.isFocused();
  };
}
